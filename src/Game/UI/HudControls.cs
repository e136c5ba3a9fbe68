namespace Quorin.UI;

public partial class DamageIndicator : Component;
public partial class CharacterStatsUI : Component;
public partial class BRStick : Component;
public partial class BRTouchPad : Component;
