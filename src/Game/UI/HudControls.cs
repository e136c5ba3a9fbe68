namespace Quorin.UI;

public partial class EnvironmentTextController : Component;
public partial class UIColors : Component;
public partial class DamageIndicator : Component;
public partial class CharacterStatsUI : Component;

public partial class ButtonUseAction : Component;
public partial class BRStick : Component;
public partial class BRTouchPad : Component;
