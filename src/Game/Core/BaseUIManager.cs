using System.Reflection;

namespace Quorin;

/// <summary>Where every window and HUD control of the scene can be reached.</summary>
public partial class BaseUIManager : SimpleSingleton<BaseUIManager>
{
    protected override void OnCreated() => FillEmptyPlaces();

    /// <summary>
    /// Whether a control is shown decides what the player may do, and a window keeps its state even while it has no look.
    /// So everything the scene did not bring gets a hidden place of its own.
    /// </summary>
    void FillEmptyPlaces()
    {
        foreach (var field in GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (!typeof(LiveObject).IsAssignableFrom(field.FieldType) || field.GetValue(this).IsAlive()) continue;

            var place = new SceneObject(field.Name, Object) { Active = false };
            field.SetValue(this, field.FieldType == typeof(SceneObject) ? place : place.Add(field.FieldType));
        }
    }
}
