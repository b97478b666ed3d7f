namespace Game.App.Modules;

/// <summary>Base of most screens: hears its view's actions, has short ways to common models and a small cache.</summary>
public abstract class GameModuleMediator(string name, object? viewComponent = null) : ModuleMediator(name, viewComponent), IActionHandler
{
    protected bool isRequesting;
    protected readonly Dictionary<string, object?> cacheDic = new();

    private PlayerInfoProxy? _inforProxy;
    private ApplicationProxy? _appProxy;
    private ModuleStackProxy? _moduleStackProxy;
    private PaymentProxy? _paymentProxy;

    public PlayerInfoProxy? inforProxy => _inforProxy ??= PlayerInfoProxy.Instance;

    public ApplicationProxy? appProxy => _appProxy ??= ProxyManager.GetProxy<ApplicationProxy>();

    public GDSProxy gdsProxy => GDSProxy.Instance;

    public ModuleStackProxy? moduleStackProxy => _moduleStackProxy ??= ProxyManager.GetProxy<ModuleStackProxy>();

    public PaymentProxy? paymentProxy => _paymentProxy ??= ProxyManager.GetProxy<PaymentProxy>();

    public PlayerSettingsProxy? playerProxy => ProxyManager.GetProxy<PlayerSettingsProxy>();

    public DailyQuestProxy? dailyQuestProxy => ProxyManager.GetProxy<DailyQuestProxy>();

    public override string? GetModuleName() => null;

    /// <summary>An action of the view, such as "ac_close".</summary>
    public virtual void handleAction(string actionName, object? data = null, object? sender = null) { }

    public void pushCacheValue(string key, object? value) => cacheDic[key] = value;

    public T? getCacheValue<T>(string key) => cacheDic.GetValueOrDefault(key) is { } value ? (T)value : default;

    public T? popCacheValue<T>(string key)
    {
        var value = getCacheValue<T>(key);
        if (value != null)
            cacheDic.Remove(key);
        return value;
    }
}
