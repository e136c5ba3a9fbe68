using System.Reflection;

namespace Quorin.Engine;

/// <summary>A field or a readable and writable property of a component, looked at as one thing.</summary>
sealed class ComponentMember
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly MemberInfo info;

    ComponentMember(FieldInfo field) => (info, Type, IsPublic, Read, Write) = (field, field.FieldType, field.IsPublic, field.GetValue, field.SetValue);

    ComponentMember(PropertyInfo property) => (info, Type, IsPublic, Read, Write) =
        (property, property.PropertyType, property.GetMethod!.IsPublic && property.SetMethod!.IsPublic, property.GetValue, property.SetValue);

    public string Name => info.Name;
    public Type Type { get; }
    public bool IsPublic { get; }
    public Func<object, object?> Read { get; }
    public Action<object, object?> Write { get; }

    public T? Attribute<T>() where T : Attribute => info.GetCustomAttribute<T>();

    /// <summary>Base class first, in the order of declaration; <see cref="Component"/> itself is left out.</summary>
    public static IEnumerable<ComponentMember> AllOf(Type type)
    {
        if (type == typeof(Component)) return [];

        var fields = type.GetFields(Own).Where(f => !f.Name.StartsWith('<')).Select(f => new ComponentMember(f));
        var properties = type.GetProperties(Own)
            .Where(p => p is { GetMethod: not null, SetMethod: not null } && p.GetIndexParameters().Length == 0)
            .Select(p => new ComponentMember(p));
        return AllOf(type.BaseType!).Concat(fields).Concat(properties);
    }
}
