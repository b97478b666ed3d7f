using System.Reflection;

namespace Engine.Views;

/// <summary>What view files can set of a component or record. Letter case matters only between two names of one class.</summary>
internal sealed class ViewMembers
{
    private static readonly Dictionary<Type, ViewMembers> Known = [];

    private readonly Dictionary<string, ViewMember> exact = new(StringComparer.Ordinal);
    private readonly Dictionary<string, ViewMember> loose = new(StringComparer.OrdinalIgnoreCase);

    private ViewMembers(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        for (var part = type; part != null && part != typeof(Component); part = part.BaseType)
        {
            foreach (var field in part.GetFields(own))
            {
                if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType))
                    Add(new ViewMember(field));
            }

            foreach (var property in part.GetProperties(own))
            {
                if (property.SetMethod?.IsPublic == true && property.GetIndexParameters().Length == 0
                    && !typeof(Delegate).IsAssignableFrom(property.PropertyType))
                    Add(new ViewMember(property));
            }
        }

        if (type.IsSubclassOf(typeof(Component)))
            Add(new ViewMember(typeof(Component).GetProperty(nameof(Component.On))!));
    }

    public IEnumerable<ViewMember> All => exact.Values;

    public static ViewMembers Of(Type type)
    {
        if (!Known.TryGetValue(type, out var members))
            Known.Add(type, members = new ViewMembers(type));
        return members;
    }

    public ViewMember? Find(string name) => exact.GetValueOrDefault(name) ?? loose.GetValueOrDefault(name);

    // Classes come before their base classes, whose members of the same name they hide.
    private void Add(ViewMember member)
    {
        if (exact.TryAdd(member.Name, member))
            loose.TryAdd(member.Name, member);
    }
}
