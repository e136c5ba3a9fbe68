namespace Quorin.UI;

/// <summary>Shows short messages at the top.</summary>
public partial class TopMessagingInfoController : Singleton<TopMessagingInfoController>;
