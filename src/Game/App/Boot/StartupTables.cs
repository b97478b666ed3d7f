using System.Reflection;

namespace Game.App.Boot;

/// <summary>A view that the root container builds at start-up and keeps under a module name.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class StartupViewAttribute(int place, string module) : Attribute
{
    public int Place => place;

    public string Module => module;

    /// <summary>The view keeps its template's z instead of standing at 0.</summary>
    public bool KeepsDepth { get; init; }

    /// <summary>The view file; by default "Views/" and the class name.</summary>
    public string? Template { get; init; }
}

/// <summary>A mediator that exists from start-up. With a module name its constructor gets that module's view, else nothing.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StartupMediatorAttribute(int place, string? viewOf = null) : Attribute
{
    public int Place => place;

    public string? ViewOf => viewOf;
}

/// <summary>A model that exists from start-up; its constructor takes nothing.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StartupModelAttribute(int place) : Attribute
{
    public int Place => place;
}

/// <summary>The command that answers a notification.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class CommandForAttribute(int place, string notification) : Attribute
{
    public int Place => place;

    public string Notification => notification;
}

/// <summary>Marks a newer mediator that start-up creates and registers by itself, after all others.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class InitViewAttribute : Attribute;

/// <summary>
/// The game-wide tables. Each class names its own fixed place in them, so that people add screens without meeting in one
/// file.
/// </summary>
public static class StartupTables
{
    private static readonly Type[] types = typeof(StartupTables).Assembly.GetTypes();

    public static IReadOnlyList<(Type Type, StartupViewAttribute Entry)> Views { get; } = Collect<StartupViewAttribute>(e => e.Place);

    /// <summary>The views without the alternatives that are switched off.</summary>
    public static IEnumerable<(Type Type, StartupViewAttribute Entry)> WantedViews =>
        Views.Where(view => view.Type.GetCustomAttribute<StartupSwitchAttribute>() is not { IsOn: false });

    public static IReadOnlyList<(Type Type, StartupMediatorAttribute Entry)> Mediators { get; } = Collect<StartupMediatorAttribute>(e => e.Place);

    public static IReadOnlyList<(Type Type, StartupModelAttribute Entry)> Models { get; } = Collect<StartupModelAttribute>(e => e.Place);

    public static IReadOnlyList<(Type Type, CommandForAttribute Entry)> Commands { get; } = Collect<CommandForAttribute>(e => e.Place);

    /// <summary>The classes with <see cref="InitViewAttribute"/> that can be made without arguments, by name.</summary>
    public static IReadOnlyList<Type> SelfMadeMediators { get; } = types
        .Where(t => !t.IsAbstract && t.IsDefined(typeof(InitViewAttribute), false) && t.GetConstructor(Type.EmptyTypes) != null)
        .OrderBy(t => t.Name, StringComparer.Ordinal)
        .ToArray();

    /// <summary>The mediator that is made together with this view file.</summary>
    public static Type? FindOnDemandMediator(string view) =>
        Array.Find(types, t => t.GetCustomAttribute<OnDemandMediatorAttribute>(false)?.View == view);

    private static (Type, T)[] Collect<T>(Func<T, int> place) where T : Attribute => types
        .SelectMany(type => type.GetCustomAttributes<T>(false).Select(entry => (Type: type, Entry: entry)))
        .OrderBy(row => place(row.Entry))
        .ToArray();
}
