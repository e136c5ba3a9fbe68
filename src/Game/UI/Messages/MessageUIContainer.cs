namespace Quorin.UI;

public enum MessageAlignType { None, Right, Center, Left }

public sealed record MessageUIAlign(MessageAlignType alignType, Element container);

/// <summary>Where messages of the menus appear.</summary>
public sealed class MessageUIContainer : Component
{
    public Element defaultContainer = null!;
    public MessageUIAlign[] MessageUiAligns = [];

    public Element GetParent(MessageAlignType alignType) =>
        Array.Find(MessageUiAligns, align => align.alignType == alignType)?.container ?? defaultContainer;
}
