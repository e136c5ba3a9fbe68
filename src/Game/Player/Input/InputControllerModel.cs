namespace Quorin.InputSystem;

/// <summary>
/// What the player wants in this frame. Names ending in Down are true for one frame after a press, those ending in Up for one
/// frame after a release, the others while held. The quick bar, textChat and changeViewCamera are also true for one frame only.
/// </summary>
public sealed class InputControllerModel
{
    public bool actionUp, action, actionDown;
    public bool cancelActionUp, cancelActionDown;
    public bool escapeUp, escape, escapeDown;
    public bool chopDown, chopUp;
    public bool hookDown, hook, hookUp;
    public bool baitDown, bait, baitUp;
    public bool rotateLeftDown, rotateRightDown;
    public bool jumpDown, jump;
    public bool eatDown, eatUp;
    public bool quickBar1, quickBar2, quickBar3, quickBar4, quickBar5, quickBar6, quickBar7, quickBar8, quickBar9, quickBar0;
    public bool inventoryMenuUp, inventoryMenuDown;
    public bool craftMenuDown, craftMenuUp;
    public bool buildMenuDown, buildMenuUp;
    public bool startingFishingUp, finishFishingUp;
    public bool shootUp, reloadDown;
    public bool hideInterfaceUp, flyModeUp, switchArrowTypeUp;
    public bool blockDown, block, blockUp;
    public float moveHorizontal, moveVertical;
    public bool sprintPressed;
    public float mouseX, mouseY;
    public bool voiceTalk, textChat, toolsTranslationDown, changeViewCamera;
    public bool interaction, interactionUp, interactionDown;
}
