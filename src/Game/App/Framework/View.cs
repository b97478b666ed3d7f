namespace Game.App.Framework;

/// <summary>All mediators by name, and who hears which notification, in the order of registration.</summary>
public class View
{
    private readonly Dictionary<string, Mediator> mediators = new();
    private readonly Dictionary<string, Observer[]> observers = new();

    protected static View? instance;

    public void RegisterObserver(string notificationName, Action<INotification> handler, object context)
    {
        var known = observers.GetValueOrDefault(notificationName) ?? [];
        // A new array each time, so that a delivery under way keeps the list that it began with.
        observers[notificationName] = [.. known, new Observer(handler, context)];
    }

    public void RemoveObserver(string notificationName, object context)
    {
        if (observers.TryGetValue(notificationName, out var known))
            observers[notificationName] = Array.FindAll(known, o => o.Context != context);
    }

    public bool HasObserver(string notificationName) => observers.GetValueOrDefault(notificationName) is { Length: > 0 };

    /// <summary>Delivers at once, depth first: what a handler sends arrives before the next handler is called.</summary>
    public void NotifyObservers(INotification notification)
    {
        if (!observers.TryGetValue(notification.Name, out var known))
            return;
        foreach (var observer in known)
            observer.Handler(notification);
    }

    /// <summary>The first mediator of a name stays. It hears a notification once, also when its base class lists the same.</summary>
    public void RegisterMediator(Mediator mediator)
    {
        if (!mediators.TryAdd(mediator.MediatorName, mediator))
            return;
        foreach (string name in mediator.ListNotificationInterests().Distinct())
            RegisterObserver(name, mediator.HandleNotification, mediator);
        mediator.OnRegister();
    }

    public Mediator? RetrieveMediator(string name) => mediators.GetValueOrDefault(name);

    public bool HasMediator(string name) => mediators.ContainsKey(name);

    public Mediator? RemoveMediator(string name)
    {
        if (!mediators.Remove(name, out var mediator))
            return null;
        foreach (string interest in mediator.ListNotificationInterests())
            RemoveObserver(interest, mediator);
        mediator.OnRemove();
        return mediator;
    }

    private sealed record Observer(Action<INotification> Handler, object Context);
}
