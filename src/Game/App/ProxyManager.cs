namespace Game.App;

public sealed class ProxyManager
{
    public static T? GetProxy<T>(string name) where T : Proxy => ApplicationFacade.Instance.RetrieveProxy(name) as T;
}
