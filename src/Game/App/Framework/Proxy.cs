namespace Game.App.Framework;

/// <summary>A model: it holds state, asks the server and tells with notifications what changed.</summary>
public class Proxy(string name, object? data = null) : Notifier
{
    public virtual string ProxyName { get; protected set; } = name;

    public virtual object? Data { get; set; } = data;

    public virtual void OnRegister() { }

    public virtual void OnRemove() { }
}
