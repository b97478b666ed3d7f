using System.Reflection;

namespace Tour;

/// <summary>A screen, dialog or state worth seeing, and the way there.</summary>
public sealed record Stop(StopAttribute Plan, Type Owner, Action<Visit> Way)
{
    public static IReadOnlyList<Stop> All { get; } =
    [
        .. from type in typeof(Stop).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           let plan = method.GetCustomAttribute<StopAttribute>()
           where plan != null
           orderby type.FullName, method.MetadataToken
           select new Stop(plan, type, WayOf(method)),
    ];

    public string Name => Plan.Name;

    public static Stop? Find(string name) => All.FirstOrDefault(stop => stop.Name == name);

    /// <summary>Walks there and back home, and tells what was wrong on the way.</summary>
    public IReadOnlyList<string> Walk(TourOptions options)
    {
        using var visit = new Visit(this, options);
        return visit.Walk();
    }

    /// <summary>A stop from which others go on may return its visit.</summary>
    private static Action<Visit> WayOf(MethodInfo method)
    {
        if (method.ReturnType == typeof(void))
            return method.CreateDelegate<Action<Visit>>();
        var way = method.CreateDelegate<Func<Visit, Visit>>();
        return visit => way(visit);
    }
}
