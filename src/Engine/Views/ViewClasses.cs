using System.Reflection;

namespace Engine.Views;

/// <summary>The component classes that view files can name.</summary>
internal static class ViewClasses
{
    private static readonly HashSet<Assembly> Assemblies = [typeof(Component).Assembly];

    // Looking through an assembly takes long, and kept views never ask.
    private static readonly List<Assembly> Unread = [typeof(Component).Assembly];
    private static readonly Dictionary<string, List<Type>> ByName = new(StringComparer.Ordinal);
    private static readonly Dictionary<Type, (bool Touches, bool Drags)> Heard = [];

    public static IEnumerable<string> Names => Classes.Keys;

    private static Dictionary<string, List<Type>> Classes
    {
        get
        {
            foreach (var assembly in Unread)
                Read(assembly);
            Unread.Clear();
            return ByName;
        }
    }

    public static void Add(Assembly assembly)
    {
        if (Assemblies.Add(assembly))
            Unread.Add(assembly);
    }

    /// <summary>All classes of a name; parts of their namespace may stand before it: "Battle.Card".</summary>
    public static IReadOnlyList<Type> Find(string name)
    {
        int dot = name.LastIndexOf('.');
        if (!Classes.TryGetValue(name[(dot + 1)..], out var found))
            return [];
        if (dot >= 0)
            return found.FindAll(type => ("." + type.FullName!.Replace('+', '.')).EndsWith("." + name, StringComparison.Ordinal));
        return found;
    }

    /// <summary>Whether a class does something when it is touched, as the engine's buttons do.</summary>
    public static bool HearsTouches(Type type) => Hears(type).Touches;

    /// <summary>Whether it follows the pointer itself, as sliders do.</summary>
    public static bool HearsDrags(Type type) => Hears(type).Drags;

    private static void Read(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (!type.IsSubclassOf(typeof(Component)) || type.IsAbstract || type.IsGenericTypeDefinition)
                continue;
            if (!ByName.TryGetValue(type.Name, out var sameName))
                ByName.Add(type.Name, sameName = []);
            sameName.Add(type);
        }
    }

    private static (bool Touches, bool Drags) Hears(Type type)
    {
        if (Heard.TryGetValue(type, out var known))
            return known;
        bool touches = false, drags = false;
        for (var part = type; part != null && part != typeof(Component); part = part.BaseType)
        {
            // A text hears touches for its links, but most texts have none and stand on buttons.
            if (part.Assembly != typeof(Component).Assembly || part.IsSubclassOf(typeof(Widget)))
                continue;
            touches |= Has(part, "OnClick") || Has(part, "OnPress");
            drags |= Has(part, "OnDrag");
        }

        return Heard[type] = (touches, drags);
    }

    private static bool Has(Type type, string method) =>
        type.GetMember(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Length > 0;
}
