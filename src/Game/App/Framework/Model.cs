namespace Game.App.Framework;

/// <summary>All proxies by name.</summary>
public class Model
{
    private readonly Dictionary<string, Proxy> proxies = new();
    private readonly Dictionary<Type, Proxy?> byClass = new();

    protected static Model? instance;

    public IReadOnlyCollection<Proxy> Proxies => proxies.Values;

    /// <summary>A proxy replaces one of the same name.</summary>
    public void RegisterProxy(Proxy proxy)
    {
        proxies[proxy.ProxyName] = proxy;
        byClass.Clear();
        proxy.OnRegister();
    }

    public Proxy? RetrieveProxy(string name) => proxies.GetValueOrDefault(name);

    public T? RetrieveProxy<T>() where T : Proxy
    {
        if (!byClass.TryGetValue(typeof(T), out var proxy))
            byClass[typeof(T)] = proxy = proxies.Values.OfType<T>().MinBy(static found => found.GetType() != typeof(T));
        return (T?)proxy;
    }

    public bool HasProxy(string name) => proxies.ContainsKey(name);

    public Proxy? RemoveProxy(string name)
    {
        byClass.Clear();
        if (proxies.Remove(name, out var proxy))
            proxy.OnRemove();
        return proxy;
    }
}
