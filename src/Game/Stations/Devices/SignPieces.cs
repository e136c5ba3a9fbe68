namespace Quorin;

public sealed class CallboardBaseBuilding : StationBuilding<Sign, SBICallboard>;
public sealed class PointerBaseBuilding : StationBuilding<Sign, SBIPointer>;
