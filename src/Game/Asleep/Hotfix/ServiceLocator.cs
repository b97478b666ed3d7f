namespace Game.Asleep.Hotfix;

/// <summary>Finds services by their type.</summary>
public sealed class ServiceLocator : BaseSingleton<ServiceLocator>
{
    private readonly Dictionary<Type, IGameService> m_gameServiceContainer = new()
    {
        [typeof(HotfixAssetBundleManager)] = new HotfixAssetBundleManager(),
    };

    public IGameService? GetGameService(Type _type) => m_gameServiceContainer.GetValueOrDefault(_type);

    public T? GetGameService<T>(Type t) where T : class => GetGameService(t) as T;
}
