namespace Game.App.Framework;

/// <summary>Stands between a view and the rest: hears notifications and the view's actions.</summary>
public class Mediator(string name, object? viewComponent = null) : Notifier
{
    public virtual string MediatorName { get; protected set; } = name;

    public virtual object? ViewComponent { get; set; } = viewComponent;

    /// <summary>
    /// Names of the notifications that the mediator wants to hear; asked once, when it is registered. Those of methods with
    /// <see cref="HearsAttribute"/> are there by themselves.
    /// </summary>
    public virtual IList<string> ListNotificationInterests() => [.. Hearing.Of(GetType()).Names];

    public virtual void HandleNotification(INotification notification) => Hearing.Of(GetType()).Tell(this, notification);

    public virtual void OnRegister() { }

    public virtual void OnRemove() { }
}
