namespace Quorin.Engine;

/// <summary>Makes the objects that one member creates for all.</summary>
public interface INetTemplates
{
    /// <summary>Gives an inactive object, or null while there is no template of that name: the creation then waits for it.</summary>
    SceneObject? Instantiate(string name, Vector3 position, Quaternion rotation);

    void Destroy(SceneObject created);
}
