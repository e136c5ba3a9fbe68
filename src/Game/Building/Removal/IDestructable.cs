namespace Quorin;

public interface IDestructable
{
    void DestroyObject(Player instigator);
}
