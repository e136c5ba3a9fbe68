using Newtonsoft.Json;

namespace Quorin.Saves;

/// <summary>One burning piece. The live fire works on the very model that is saved.</summary>
public sealed class BSIFireRaft : BaseSavingItem
{
    public int idBuilding;
    [JsonIgnore] public FireRaft? FireRaft;
    public FireRaftModel? currentModel;
}
