namespace Quorin;

public sealed class PotBaseBuilding : StationBuilding<FlowerPlace, SBIPot>;
public sealed class VaseBaseBuilding : StationBuilding<FlowerPlace, SBIVase>;

public enum FlowerType { None, Poinsettia, Herbar, Strelitzia }
