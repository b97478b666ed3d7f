namespace Game.App.Modules;

/// <summary>Base of screens whose view is made from a view file on first use and destroyed when the module says so.</summary>
public abstract class DynamicModuleMediator<T> : ModuleMediator where T : Component
{
    /// <summary>Whether the side tool bar is away while the module is shown.</summary>
    protected bool hideSideBar;

    protected DynamicModuleMediator()
        : base("") => MediatorName = GetModuleName() ?? "";

    /// <summary>The side tool bar's menu; empty leaves the tool bar alone.</summary>
    public virtual string ModuleMenu { get; protected set; } = "";

    /// <summary>Made when it isn't there.</summary>
    public T? View
    {
        get
        {
            if (!HasView)
                InitPrefab();
            return ViewComponent as T;
        }
    }

    protected abstract string ViewPrefabPath { get; }

    protected virtual ViewObject? ViewParent => MainContainerUtils.GetRootPanel();

    private bool HasView => (ViewComponent as Component).IsAlive();

    public override void Push(bool needBottom = false) => Push(needBottom, false);

    /// <param name="needBottom">What lies beneath stays visible.</param>
    /// <param name="force">Push it even if it is open.</param>
    public void Push(bool needBottom = false, bool force = false)
    {
        if (View != null && (force || !isActive))
            base.Push(needBottom);
    }

    public void SafePop(bool bShowNext = true)
    {
        if (isActive)
            Pop(bShowNext);
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        HideSidebar(hideSideBar);
    }

    /// <summary>Destroys the view; the next push makes a new one.</summary>
    public virtual void ReleaseView()
    {
        // It may be closed while others hide it. Left on the stack, it would come back without a view.
        ProxyManager.GetProxy<ModuleStackProxy>()?.CloseCovered(this);
        RegisterViewEvent(false);
        (ViewComponent as Component).OrNone()?.Object.Destroy();
        ViewComponent = null;
    }

    protected abstract void HandlerViewEvent(string msgName, object? args);

    protected void HideSidebar(bool hide = true, HideSideBarParam? hideParam = null)
    {
        hideSideBar = hide;
        if (ModuleMenu.Length == 0)
            return;
        if (hide)
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR, hideParam);
        else
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, ModuleMenu);
    }

    protected void InitPrefab()
    {
        ViewComponent = InitPrefab(ViewPrefabPath);
        RegisterViewEvent();
    }

    private T? InitPrefab(string path)
    {
        if (Resources.Template<T>(path) is { } template && ViewParent is { } parent)
            return template.Copy(parent, new Vector3(0, 0, template.LocalPosition.Z));
        Log.Error($"{GetType().Name} has no view file \"{path}\"");
        return null;
    }

    private void RegisterViewEvent(bool register = true)
    {
        if (ViewComponent is not IMediatorSender view)
            return;
        view.Sender -= HandlerViewEvent;
        if (register)
            view.Sender += HandlerViewEvent;
    }
}
