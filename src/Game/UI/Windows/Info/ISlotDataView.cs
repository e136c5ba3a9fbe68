namespace Quorin;

/// <summary>Shows what one particular item remembers about itself.</summary>
interface ISlotDataView
{
    void UpdateView(string data);
}
