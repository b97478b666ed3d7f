namespace Game.App.Framework;

/// <summary>One door to models, mediators and commands.</summary>
public abstract class Facade
{
    protected static Facade? instance;

    protected Facade() => InitializeFacade();

    protected Model Model { get; set; } = null!;

    protected Controller Controller { get; set; } = null!;

    protected View View { get; set; } = null!;

    public IReadOnlyCollection<Proxy> Proxies => Model.Proxies;

    public void RegisterProxy(Proxy proxy) => Model.RegisterProxy(proxy);

    public Proxy? RetrieveProxy(string name) => Model.RetrieveProxy(name);

    public T? RetrieveProxy<T>() where T : Proxy => Model.RetrieveProxy<T>();

    public Proxy? RemoveProxy(string name) => Model.RemoveProxy(name);

    public bool HasProxy(string name) => Model.HasProxy(name);

    public void RegisterCommand<T>(string notificationName) where T : ICommand, new() =>
        Controller.RegisterCommand(notificationName, static () => new T());

    public void RegisterCommand(string notificationName, Type command) =>
        Controller.RegisterCommand(notificationName, () => (ICommand)Activator.CreateInstance(command)!);

    public void RemoveCommand(string notificationName) => Controller.RemoveCommand(notificationName);

    public bool HasCommand(string notificationName) => Controller.HasCommand(notificationName);

    public void RegisterMediator(Mediator mediator) => View.RegisterMediator(mediator);

    public Mediator? RetrieveMediator(string name) => View.RetrieveMediator(name);

    public Mediator? RemoveMediator(string name) => View.RemoveMediator(name);

    public bool HasMediator(string name) => View.HasMediator(name);

    /// <summary>Whether a command or mediator hears this notification.</summary>
    public bool HasObserver(string notificationName) => View.HasObserver(notificationName);

    public void NotifyObservers(INotification notification) => View.NotifyObservers(notification);

    public void SendNotification(string name, object? body = null, string? type = null) =>
        NotifyObservers(new Notification(name, body, type));

    protected virtual void InitializeFacade()
    {
        InitializeModel();
        InitializeController();
        InitializeView();
    }

    protected abstract void InitializeModel();

    protected abstract void InitializeController();

    protected abstract void InitializeView();
}
