using System.Reflection;

namespace Game.App.Navigation;

/// <summary>A class whose static methods lead to places of the game; each names its place with <see cref="GoToAttribute"/>
/// or <see cref="OpenWithAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DestinationsAttribute : Attribute;

/// <summary>
/// The method runs when the player wants to go to this place. It takes nothing or the focus that the button gave, which
/// may be null.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class GoToAttribute(string place) : Attribute
{
    public string Place => place;
}

/// <summary>The method opens a place with the parameter that it takes, such as the shop with an item in view.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class OpenWithAttribute(string place) : Attribute
{
    public string Place => place;
}

/// <summary>The ways to all places that need more than their opening notification.</summary>
public static class Destinations
{
    private static readonly Lazy<Tables> Ways = new(Collect);

    /// <summary>Goes to a place; false when no way is known.</summary>
    public static bool GoTo(string place, string? focus) => Run(Ways.Value.Plain, place, focus);

    public static bool OpenWith(string place, string? parameter) => Run(Ways.Value.WithParameter, place, parameter);

    public static bool Knows(string place) => Ways.Value.Plain.ContainsKey(place) || Ways.Value.WithParameter.ContainsKey(place);

    private static bool Run(Dictionary<string, Action<string?>> table, string place, string? argument)
    {
        if (!table.TryGetValue(place, out var way))
            return false;
        way(argument);
        return true;
    }

    private static Tables Collect()
    {
        var found = new Tables([], []);
        foreach (var type in typeof(Destinations).Assembly.GetTypes().Where(static t => t.IsDefined(typeof(DestinationsAttribute))))
            Add(type, found);
        return found;
    }

    private static void Add(Type type, Tables into)
    {
        foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            foreach (var entry in method.GetCustomAttributes<GoToAttribute>())
                into.Plain.Add(entry.Place, ToWay(method));
            foreach (var entry in method.GetCustomAttributes<OpenWithAttribute>())
                into.WithParameter.Add(entry.Place, ToWay(method));
        }
    }

    private static Action<string?> ToWay(MethodInfo method)
    {
        if (method.GetParameters().Length > 0)
            return method.CreateDelegate<Action<string?>>();
        var way = method.CreateDelegate<Action>();
        return _ => way();
    }

    private sealed record Tables(Dictionary<string, Action<string?>> Plain, Dictionary<string, Action<string?>> WithParameter);
}
