using System.Reflection;

namespace Game.Asleep.Widgets.Lists;

/// <summary>A field that <see cref="Init"/> fills with a child object, or with the child's component of the field's type.</summary>
/// <param name="isComponent">Whether the component is wanted, not the object.</param>
/// <param name="targetName">The child's path below the root path; empty for the field's name without "m_".</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PathAttribute(bool isComponent, string targetName) : Attribute
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public PathAttribute(string targetName, bool isComponent) : this(isComponent, targetName) { }

    /// <summary>Fills all marked fields of the component's own class; those of missing children stay empty.</summary>
    public static void Init(Component component, string rootPath)
    {
        foreach (var field in component.GetType().GetFields(OwnFields))
        {
            if (field.GetCustomAttribute<PathAttribute>() is { } path)
                field.SetValue(component, path.Find(field, component.Object, rootPath));
        }
    }

    private object? Find(FieldInfo field, ViewObject root, string rootPath)
    {
        string name = targetName.Length > 0 ? targetName : field.Name.Replace("m_", "");
        var child = root.Find(rootPath + name);
        return isComponent ? child?.Components.FirstOrDefault(field.FieldType.IsInstanceOfType) : child;
    }
}
