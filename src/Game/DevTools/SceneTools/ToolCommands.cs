using System.Reflection;
using Component = Quorin.Engine.Component;
using TypeDescriptor = System.ComponentModel.TypeDescriptor;

namespace Quorin;

/// <summary>Places scene tools in the running game, and sets their fields.</summary>
static class ToolCommands
{
    static readonly Dictionary<string, PlacedTool> placed = [];

    [ConsoleCommand("tool", "places a scene tool or changes its fields, for example: tool MoverCube movementSpeed=0.05,isLeftSide=true; the name alone takes it away again; without any, lists them")]
    static string Use(string name = "", string fields = "")
    {
        foreach (var gone in placed.Where(static entry => !entry.Value.IsThere).ToArray()) placed.Remove(gone.Key);
        if (ToolBench.Names.FirstOrDefault(known => known.Equals(name, StringComparison.OrdinalIgnoreCase)) is not { } tool) return string.Join('\n', ToolBench.Names);

        if (!placed.TryGetValue(tool, out var there)) there = placed[tool] = ToolBench.Place(tool, made => Set(made, fields));
        else if (fields != "") Set(there.Tool, fields);
        else
        {
            there.Remove();
            placed.Remove(tool);
        }
        return fields == "" ? "" : Describe(there.Tool);
    }

    static void Set(Component tool, string fields)
    {
        foreach (var part in fields.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            var (name, value) = part.Split('=', 2) is [var left, var right] ? (left, right) : throw new ArgumentException($"\"{part}\" is no field with a value");
            var field = tool.GetType().GetField(name) ?? throw new ArgumentException($"{tool.GetType().Name} has no field {name}");
            field.SetValue(tool, ValueOf(value, field.FieldType));
        }
    }

    static object? ValueOf(string text, Type type) =>
        type == typeof(Colour) ? Colour.Hex(text)
        : type == typeof(SceneObject) ? Scene.FindObject(text) ?? throw new ArgumentException($"There is no {text}")
        : TypeDescriptor.GetConverter(type).ConvertFromInvariantString(text);

    static string Describe(Component tool) => string.Join('\n', tool.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
        .Where(static field => field.FieldType.IsPrimitive || field.FieldType.IsEnum || field.FieldType == typeof(string))
        .Select(field => FormattableString.Invariant($"{field.Name} = {field.GetValue(tool)}")));
}
