using System.Reflection;

namespace Engine.Views;

/// <summary>The component classes that view files can name.</summary>
internal static class ViewClasses
{
    private static readonly HashSet<Assembly> assemblies = [];
    private static readonly Dictionary<string, List<Type>> classes = new(StringComparer.Ordinal);
    private static readonly Dictionary<Type, bool> touchable = [];

    static ViewClasses() => Add(typeof(Component).Assembly);

    public static IEnumerable<string> Names => classes.Keys;

    public static void Add(Assembly assembly)
    {
        if (!assemblies.Add(assembly))
            return;
        foreach (Type type in assembly.GetTypes())
        {
            if (!type.IsSubclassOf(typeof(Component)) || type.IsAbstract || type.IsGenericTypeDefinition)
                continue;
            if (!classes.TryGetValue(type.Name, out List<Type>? sameName))
                classes.Add(type.Name, sameName = []);
            sameName.Add(type);
        }
    }

    /// <summary>All classes of a name; parts of their namespace may stand before it: "Battle.Card".</summary>
    public static IReadOnlyList<Type> Find(string name)
    {
        int dot = name.LastIndexOf('.');
        if (!classes.TryGetValue(name[(dot + 1)..], out List<Type>? found))
            return [];
        if (dot >= 0)
            return found.FindAll(type => ("." + type.FullName!.Replace('+', '.')).EndsWith("." + name, StringComparison.Ordinal));
        return found;
    }

    /// <summary>Whether a class does something when it is touched, as the engine's buttons do.</summary>
    public static bool HearsTouches(Type type)
    {
        if (touchable.TryGetValue(type, out bool hears))
            return hears;
        for (Type? part = type; part != null && part != typeof(Component) && !hears; part = part.BaseType)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            hears = part.Assembly == typeof(Component).Assembly
                && (part.GetMember("OnClick", own).Length > 0 || part.GetMember("OnPress", own).Length > 0);
        }

        return touchable[type] = hears;
    }
}
