namespace Game.App.Framework;

/// <summary>Stands between a view and the rest: hears notifications and the view's actions.</summary>
public class Mediator(string name, object? viewComponent = null) : Notifier
{
    public virtual string MediatorName { get; protected set; } = name;

    public virtual object? ViewComponent { get; set; } = viewComponent;

    /// <summary>Names of the notifications that the mediator wants to hear; asked once, when it is registered.</summary>
    public virtual IList<string> ListNotificationInterests() => new List<string>();

    public virtual void HandleNotification(INotification notification) { }

    public virtual void OnRegister() { }

    public virtual void OnRemove() { }
}
