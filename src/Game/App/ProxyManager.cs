namespace Game.App;

public sealed class ProxyManager
{
    /// <summary>The registered proxy of this class; null before the start-up has registered it.</summary>
    public static T? GetProxy<T>() where T : Proxy => ApplicationFacade.Instance.RetrieveProxy<T>();
}
