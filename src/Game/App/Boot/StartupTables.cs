using System.Reflection;

namespace Game.App.Boot;

/// <summary>What a class says about its part in the start-up. One search finds them all, and it goes through every class of the game.</summary>
public abstract class StartupAttribute : Attribute;

/// <summary>A view that the root container builds at start-up and keeps under a module name.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class StartupViewAttribute(int place, string module) : StartupAttribute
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
public sealed class StartupMediatorAttribute(int place, string? viewOf = null) : StartupAttribute
{
    public int Place => place;

    public string? ViewOf => viewOf;
}

/// <summary>A model that exists from start-up; its constructor takes nothing.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StartupModelAttribute(int place) : StartupAttribute
{
    public int Place => place;
}

/// <summary>The command that answers a notification.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class CommandForAttribute(int place, string notification) : StartupAttribute
{
    public int Place => place;

    public string Notification => notification;
}

/// <summary>Marks a <see cref="BaseMediator"/> that start-up creates and registers by itself, after all others.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InitViewAttribute : StartupAttribute;

/// <summary>
/// The game-wide tables. Each class names its own fixed place in them, so that people add screens without meeting in one
/// file.
/// </summary>
public static class StartupTables
{
    private static readonly (Type Type, StartupAttribute Entry)[] Entries = typeof(StartupTables).Assembly.GetTypes()
        .SelectMany(static type => type.GetCustomAttributes<StartupAttribute>(false).Select(entry => (type, entry)))
        .ToArray();

    public static IReadOnlyList<(Type Type, StartupViewAttribute Entry)> Views { get; } = Collect<StartupViewAttribute>(e => e.Place);

    /// <summary>The views without the alternatives that are switched off.</summary>
    public static IEnumerable<(Type Type, StartupViewAttribute Entry)> WantedViews =>
        Views.Where(view => view.Type.GetCustomAttribute<StartupSwitchAttribute>() is not { IsOn: false });

    public static IReadOnlyList<(Type Type, StartupMediatorAttribute Entry)> Mediators { get; } = Collect<StartupMediatorAttribute>(e => e.Place);

    public static IReadOnlyList<(Type Type, StartupModelAttribute Entry)> Models { get; } = Collect<StartupModelAttribute>(e => e.Place);

    public static IReadOnlyList<(Type Type, CommandForAttribute Entry)> Commands { get; } = Collect<CommandForAttribute>(e => e.Place);

    /// <summary>The classes with <see cref="InitViewAttribute"/> that can be made without arguments, by name.</summary>
    public static IReadOnlyList<Type> SelfMadeMediators { get; } = Entries
        .Where(row => row.Entry is InitViewAttribute)
        .Select(row => row.Type)
        .Where(t => !t.IsAbstract && t.GetConstructor(Type.EmptyTypes) != null)
        .OrderBy(t => t.Name, StringComparer.Ordinal)
        .ToArray();

    /// <summary>Goes through the classes, which any thread may do before the start needs it.</summary>
    public static void ReadAhead()
    {
        foreach (var mediator in Mediators.Select(static row => row.Type).Concat(SelfMadeMediators))
            Hearing.Of(mediator);
    }

    /// <summary>The mediator that is made together with this view file.</summary>
    public static Type? FindOnDemandMediator(string view) =>
        Array.Find(Entries, row => row.Entry is OnDemandMediatorAttribute mediator && mediator.View == view).Type;

    private static (Type, T)[] Collect<T>(Func<T, int> place) where T : StartupAttribute => Entries
        .Where(row => row.Entry is T)
        .Select(row => (row.Type, Entry: (T)row.Entry))
        .OrderBy(row => place(row.Entry))
        .ToArray();
}
