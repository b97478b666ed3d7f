using System.Reflection;

namespace Game.App.Framework;

/// <summary>The methods of a mediator's class, and of its base classes, that are marked with <see cref="HearsAttribute"/>.</summary>
internal sealed class Hearing
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Type, Hearing> Known = new() { [typeof(Mediator)] = new Hearing([]) };

    private readonly Dictionary<string, Hearer[]> hearers;

    private Hearing(Dictionary<string, Hearer[]> hearers) => this.hearers = hearers;

    public IEnumerable<string> Names => hearers.Keys;

    public static Hearing Of(Type mediator)
    {
        if (!Known.TryGetValue(mediator, out var hearing))
            Known[mediator] = hearing = Of(mediator.BaseType!).With(mediator.GetMethods(Own));
        return hearing;
    }

    /// <summary>Methods of base classes come first. A body that none of them can take is a mistake of its sender, or of theirs.</summary>
    public void Tell(Mediator mediator, INotification notification)
    {
        if (!hearers.TryGetValue(notification.Name, out var called))
            return;
        bool isTaken = false;
        foreach (var hearer in called)
            isTaken |= hearer.Tell(mediator, notification);
        if (!isTaken && notification.Body is { } body)
            Log.Error($"{mediator.GetType().Name} can't take a {body.GetType().Name} with \"{notification.Name}\"");
    }

    private Hearing With(MethodInfo[] methods)
    {
        Dictionary<string, Hearer[]>? all = null;
        foreach (var method in methods)
        {
            // Most methods have no attribute at all, which is quicker to find out.
            if (!method.IsDefined(typeof(HearsAttribute), inherit: false))
                continue;
            all ??= new(hearers);
            var hearer = new Hearer(method);
            foreach (string name in method.GetCustomAttribute<HearsAttribute>()!.Names)
                all[name] = [.. all.GetValueOrDefault(name) ?? [], hearer];
        }

        return all == null ? this : new Hearing(all);
    }

    private sealed class Hearer(MethodInfo method)
    {
        private ParameterInfo[]? parameters;
        private bool? needsNoBody;

        /// <returns>Whether the notification was for this method.</returns>
        public bool Tell(Mediator mediator, INotification notification)
        {
            parameters ??= method.GetParameters();
            // Clock ticks come this way: reflection would write code for the call while the game starts.
            if (parameters.Length == 0)
            {
                method.CreateDelegate<Action>(mediator)();
                return true;
            }

            if (!Takes(notification.Body))
                return false;
            object?[] arguments = [notification.Body, notification.Type];
            method.Invoke(mediator, BindingFlags.DoNotWrapExceptions, null, arguments[..parameters.Length], null);
            return true;
        }

        /// <summary>Whether a parameter may be null takes long to find out, and most notifications have a body.</summary>
        private bool Takes(object? body) => body != null
            ? parameters![0].ParameterType.IsInstanceOfType(body)
            : needsNoBody ??= new NullabilityInfoContext().Create(parameters![0]).WriteState == NullabilityState.Nullable;
    }
}
