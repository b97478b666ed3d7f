namespace Game.App.Modules;

/// <summary>
/// Base of screens that are seldom opened or heavy: the view is made from its view file when the module is first pushed, and destroyed when it is
/// closed for good. A pop only hides it. The module is named after its class, in lower case.
/// </summary>
public abstract class BaseMediator : ModuleMediator
{
    private ViewObject? m_viewGO;

    protected BaseMediator(ViewObject? template = null)
        : base("")
    {
        ViewPrefab = template?.Get<BaseView>();
        MediatorName = GetType().Name.ToLowerInvariant();
    }

    public BaseView? ViewPrefab { get; }

    /// <summary>The live view; none before the first push and after closing.</summary>
    public BaseView? View { get; private set; }

    /// <summary>The view file, for mediators that were given no template.</summary>
    public virtual string ViewPrefabPath => "";

    public virtual bool DestroyWhenPopup => true;

    protected Facade Facade => ApplicationFacade.Instance;

    public override string? GetModuleName() => MediatorName;

    /// <summary>Makes the view if it isn't there and hands it over.</summary>
    public virtual void InitView(Action<BaseView>? _initFinished = null)
    {
        if (!m_viewGO.IsAlive())
            MakeView();
        if (View.IsAlive())
            _initFinished?.Invoke(View);
    }

    public override void Push(bool needBottom = false) => SafePush(needBottom);

    /// <summary>Opens the module unless it is open.</summary>
    public void SafePush(bool _needShowBottom = false)
    {
        if (isActive)
            return;
        InitView();
        if (m_viewGO.IsAlive())
            base.Push(_needShowBottom);
    }

    public void SafePop(bool showNext = true)
    {
        if (isActive)
            Pop(showNext);
    }

    /// <summary>Takes a view that the root container already has, by its module name.</summary>
    public void BindView(string viewName)
    {
        m_viewGO = MainContainer.GetModuleObjectByName(viewName);
        ViewComponent = m_viewGO;
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        View.OrNone()?.ActiveAnimation();
    }

    public override void OnModulePopup()
    {
        base.OnModulePopup();
        ReleaseView();
    }

    public virtual void ReleaseView()
    {
        if (DestroyWhenPopup && m_viewGO.IsAlive())
            m_viewGO.Destroy();
    }

    /// <summary>A message of the view.</summary>
    protected virtual void ViewEventHandler(string _msgName, object? _msgBody) { }

    protected virtual void ViewEventHandler(object? _sender, NotificationArgs _args) { }

    protected virtual void ViewEventWrapper(object? _sender, EventArgs _args)
    {
        if (_args is NotificationArgs args)
            ViewEventHandler(_sender, args);
    }

    /// <summary>A new view is there.</summary>
    protected virtual void InitFinished() { }

    private void MakeView()
    {
        var template = ViewPrefab ?? Resources.Template<BaseView>(ViewPrefabPath);
        if (template == null || MainContainer.instance is not { } container)
        {
            Log.Error($"{GetType().Name} has no view file \"{ViewPrefabPath}\"");
            return;
        }

        View = template.CopyInPlace(null);
        m_viewGO = View.Object;
        container.initPanel(View, GetModuleName()!, keepZ: true);
        View.Sender += ViewEventHandler;
        View.Init();
        ViewComponent = View;
        View.ViewEvent += ViewEventWrapper;
        InitFinished();
    }
}
