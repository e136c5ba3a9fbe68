namespace Quorin.Engine.Tests;

/// <summary>Makes walkers, named by the data they are created with.</summary>
sealed class Templates : INetTemplates
{
    public SceneObject? Instantiate(string name, Vector3 position, Quaternion rotation)
    {
        if (name != "walker") return null;
        var walker = new SceneObject(name) { Active = false };
        walker.SetPose(position, rotation);
        walker.Add(new NetView { Observed = { walker.Add<NetTransformView>() } });
        walker.Add<Walker>();
        return walker;
    }

    public void Destroy(SceneObject created) => LiveObject.Destroy(created);
}

sealed class Walker : Component, INetInstantiated
{
    public void OnNetInstantiate(object?[] data) => Object.Name = (string)data[0]!;
}
