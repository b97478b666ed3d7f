namespace Game.Assets.Scripts;

/// <summary>The scripts' screen on the module stack. All of them are this one module; the scripts know which one is meant.</summary>
public sealed class LuaModuleHelper : BaseSingleton<LuaModuleHelper>, IViewModule
{
    public const string LuaModuleName = "lua_module";

    private ILuaModuleContextManager? m_luaContextAdapter;

    private static ModuleStackProxy? m_moduleStackProxy => ProxyManager.GetProxy<ModuleStackProxy>();

    public void StartUp() => m_luaContextAdapter = LuaManager.GlobalLuaEnv?.Bind<ILuaModuleContextManager>("ModuleContextManager");

    /// <param name="moduleName">For the scripts' own use.</param>
    /// <param name="needBottom">What lies beneath stays visible.</param>
    public static void PushLuaModule(string moduleName, bool needBottom)
    {
        m_moduleStackProxy?.PushModule(Instance, needBottom);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_SWITCHED, LuaModuleName);
    }

    public void HideModule() => m_luaContextAdapter?.HideModule();

    public void ShowView() => m_luaContextAdapter?.ShowView();

    public void ReturnFromModule(string previousModuleName) => m_luaContextAdapter?.ReturnFromModule(previousModuleName);

    public string GetModuleName() => LuaModuleName;

    public void PopupModule() => m_luaContextAdapter?.PopupModule();
}
