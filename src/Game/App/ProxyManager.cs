namespace Game.App;

public sealed class ProxyManager
{
    /// <summary>The registered proxy of this class; null before the start-up has registered it.</summary>
    public static T? GetProxy<T>() where T : Proxy
    {
        var proxy = ApplicationFacade.Instance.RetrieveProxy<T>();
        // The caller does nothing then, and would leave nobody a hint why.
        if (proxy == null && !typeof(T).IsDefined(typeof(StartupModelAttribute), false))
            Log.Error($"{typeof(T).Name} doesn't exist. Has it no [StartupModel]?");
        return proxy;
    }
}
