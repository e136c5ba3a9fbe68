namespace Quorin;

/// <summary>Sends a guest's slots and vitals to the host, who keeps them.</summary>
public partial class PlayerDataView : Component
{
    public void SendData() { }
}
