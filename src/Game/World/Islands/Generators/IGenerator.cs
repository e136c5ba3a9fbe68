namespace Quorin.Island;

/// <summary>Chooses which places of an island are filled, and with what.</summary>
public interface IGenerator
{
    void Init(int islandSize, int seed);
    void Generate();
}
