namespace Game.App.Framework;

/// <summary>All proxies by name.</summary>
public class Model
{
    private readonly Dictionary<string, Proxy> proxies = new();

    protected static Model? instance;

    public IReadOnlyCollection<Proxy> Proxies => proxies.Values;

    /// <summary>A proxy replaces one of the same name.</summary>
    public void RegisterProxy(Proxy proxy)
    {
        proxies[proxy.ProxyName] = proxy;
        proxy.OnRegister();
    }

    public Proxy? RetrieveProxy(string name) => proxies.GetValueOrDefault(name);

    public bool HasProxy(string name) => proxies.ContainsKey(name);

    public Proxy? RemoveProxy(string name)
    {
        if (proxies.Remove(name, out Proxy? proxy))
            proxy.OnRemove();
        return proxy;
    }
}
