namespace Game.App.Framework;

/// <summary>What proxies, mediators and commands have in common: they send through the one facade.</summary>
public abstract class Notifier
{
    public void SendNotification(string name, object? body = null, string? type = null) =>
        ApplicationFacade.Instance?.SendNotification(name, body, type);
}
