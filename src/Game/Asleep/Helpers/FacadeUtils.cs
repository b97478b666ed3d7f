namespace Game.Asleep.Helpers;

public static class FacadeUtils
{
    /// <summary>The proxy of this name if it is a <typeparamref name="T"/>; without a name, that of the class in lower case.</summary>
    public static T? RetrieveProxy<T>(this Facade facade, string? name = null) where T : Proxy =>
        facade.RetrieveProxy(name ?? typeof(T).Name.ToLowerInvariant()) as T;

    public static T? RetrieveMediator<T>(this Facade facade, string? name = null) where T : Mediator =>
        facade.RetrieveMediator(name ?? typeof(T).Name.ToLowerInvariant()) as T;
}
