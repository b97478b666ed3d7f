namespace Game.App.Modules;

/// <summary>Base of all screens: a mediator that the module stack can show, hide, return to and close.</summary>
public abstract class ModuleMediator(string name, object? viewComponent = null) : Mediator(name, viewComponent), IViewModule
{
    public const string MODULE_NAME = "";

    /// <summary>The module shown last; outlives restarts.</summary>
    public static string activeModuleName = "XXXXXXXXXXXXXX";

    protected bool isActive;

    private bool isOpening;

    /// <summary>What has changed since the screen was filled, and waits until it lies on top.</summary>
    private Change missed;

    public bool IsActive => isActive;

    /// <summary>Whether it lies on the stack, covered or not.</summary>
    public bool IsOpen => ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Contains(this) == true;

    /// <summary>Whether this module lies on top of the stack.</summary>
    public bool isPeek => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == GetModuleName();

    public override IList<string> ListNotificationInterests()
    {
        var interests = base.ListNotificationInterests();
        interests.Add(ApplicationFacade.MODULE_STACK_SHOW);
        interests.Add(ApplicationFacade.MODULE_STACK_RETURN);
        interests.Add(ApplicationFacade.MODULE_STACK_HIDE);
        interests.Add(ApplicationFacade.NOTIFICATION_MODULE_STACK_WILL_POP);
        interests.Add(ApplicationFacade.NEW_DAY);
        interests.Add(ApplicationFacade.USER_INFO_UPDATE);
        interests.Add(ApplicationFacade.ITEM_LIST_UPDATED);
        interests.Add(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        interests.Add(ApplicationFacade.RESULT_ERROR_POP_FINISHED);
        return interests;
    }

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_STACK_SHOW when IsMine(notification.Body):
                Show();
                break;
            case ApplicationFacade.MODULE_STACK_HIDE when IsMine(notification.Body):
                Hide();
                break;
            case ApplicationFacade.NOTIFICATION_MODULE_STACK_WILL_POP when IsMine(notification.Body):
                Close();
                break;
            case ApplicationFacade.MODULE_STACK_RETURN when notification.Body is string[] { Length: 2 } names && IsMine(names[1]):
                ReturnFromModule(names[0]);
                break;
            case ApplicationFacade.NEW_DAY when IsOpen:
                Miss(Change.Time);
                break;
            // What changes while it lies on top is its own doing.
            case ApplicationFacade.USER_INFO_UPDATE or ApplicationFacade.ITEM_LIST_UPDATED when !isPeek:
                missed |= Change.Means;
                break;
            case ApplicationFacade.MENU_OPTION_ENTER_BATTLE when !isPeek:
                missed |= Change.Fight;
                break;
            // A screen that can't be loaded again isn't asked for once more.
            case ApplicationFacade.RESULT_ERROR_POP_FINISHED when isPeek && notification.Body is BaseVO { isOfReload: false } refused:
                Miss(ServerErrorCode.TellsOfOtherWindow(refused.code) ? Change.Offer | Change.Choice : Change.Offer);
                break;
        }
    }

    public abstract string? GetModuleName();

    public virtual void HideModule() => Hide();

    public virtual void ShowView() => Show();

    public virtual void ReturnFromModule(string lastModuleName)
    {
        if (IsFilledInPlace)
            Reload.Begin(this, () => OnModuleReturned(lastModuleName));
        else
            OnModuleReturned(lastModuleName);
    }

    public virtual void PopupModule() => Close();

    /// <summary>Opens the module. A <see cref="Reload"/> doesn't, for the player may have closed it meanwhile.</summary>
    public virtual void Push(bool needBottom = false)
    {
        if (Reload.IsOf(this))
            return;
        if (!isActive)
            ShownParts<ScreenDialog>().ForEach(static dialog => dialog.SetActive(false));
        (isOpening, missed) = (true, Change.None);
        SendNotification(ApplicationFacade.PUSH_MODULE_STACK, new ModuleContextVO(this, needBottom));
    }

    /// <summary>Closes this module if it is open; what has been opened above it stays.</summary>
    public void Pop(bool bShowNext = true)
    {
        var stack = ProxyManager.GetProxy<ModuleStackProxy>();
        if (stack?.PeekModule(0) == this)
            PopTop(bShowNext);
        else
            stack?.CloseCovered(this, bShowNext);
    }

    public void Pop(HashSet<string> ignore, bool bShowNext = true, bool bNotification = false) =>
        SendNotification(
            ApplicationFacade.POP_MODULE_STACK_IGNORE,
            new ModulePopVO { ignores = ignore, showNext = bShowNext, notification = bNotification });

    public void ClearStack(bool bForceClearAll = false)
    {
        if (!Reload.IsOf(this))
            SendNotification(ApplicationFacade.CLEAR_MODULE_STACK, bForceClearAll);
    }

    public void UpdateBottomModuleState(bool needBottom) =>
        SendNotification(ApplicationFacade.NOTIFICATION_UPDATE_BOTTOM_MODULE_STATE, new[] { GetModuleName(), needBottom.ToString() });

    /// <summary>Loads the screen again as soon as it lies on top, if it does so after this change.</summary>
    public void Miss(Change change)
    {
        missed |= change;
        CatchUp();
    }

    /// <summary>All shown components of a class in the view.</summary>
    public List<T> ShownParts<T>() where T : class =>
        (ViewComponent as ViewObject ?? (ViewComponent as Component)?.Object) is { } view && view.IsAlive() ? view.GetAll<T>() : [];

    /// <summary>
    /// The module came on screen; also after a dialog above it closed, so it must bear being called again. It then fills the screen in
    /// place, as <see cref="LoadAgain"/> does.
    /// </summary>
    public virtual void OnModuleSwitchedIn() { }

    public virtual void OnModuleSwitchedOut() { }

    public virtual void OnModulePopup() { }

    public virtual void OnModuleReturned(string lastModuleName) { }

    /// <summary>Whether what the screen asks for on its return only fills it. False where the answers should always open it.</summary>
    protected virtual bool IsFilledInPlace => true;

    /// <summary>The open screen is being filled in place, by a <see cref="Reload"/>.</summary>
    protected bool IsLoadedAgain => Reload.IsOf(this);

    /// <summary>The changes after which the screen loads again.</summary>
    protected virtual Change LoadsAgainAfter => Change.Time;

    /// <summary>
    /// Asks once more for what the open screen shows. The answers fill it in place: they don't open it again, and lists, pages and amounts
    /// stay as the player has set them.
    /// </summary>
    protected virtual void LoadAgain() { }

    /// <summary>Closes whichever module lies on top. An answer closes its own by its name instead: <see cref="ModuleStackProxy.Close"/>.</summary>
    protected void PopTop(bool bShowNext = true) => SendNotification(ApplicationFacade.POP_MODULE_STACK, bShowNext);

    protected void ShowComponent(bool show)
    {
        switch (ViewComponent)
        {
            case Component view:
                if (view.IsAlive())
                    view.SetActive(show);
                break;
            case ViewObject view:
                view.Active = show;
                break;
            default:
                Log.Error($"Mediator's view is Null: {GetType().Name}");
                break;
        }
    }

    private void Show()
    {
        ShowComponent(true);
        isActive = true;
        SendNotification(ApplicationFacade.MODULE_SWITCHED, GetModuleName());
        Backdrop.Module = GetModuleName() ?? "";
        if (isOpening || !IsFilledInPlace)
            OnModuleSwitchedIn();
        else
            Reload.Begin(this, OnModuleSwitchedIn);
        isOpening = false;
        activeModuleName = GetModuleName() ?? "";
        CatchUp();
    }

    private void CatchUp()
    {
        if (missed == Change.None || !isPeek || !isActive)
            return;
        bool isDue = (missed & LoadsAgainAfter) != 0;
        missed = Change.None;
        if (isDue)
            Reload.Begin(this, LoadAgain);
    }

    private void Hide()
    {
        OnModuleSwitchedOut();
        ShowComponent(false);
        isActive = false;
    }

    private void Close()
    {
        OnModuleSwitchedOut();
        OnModulePopup();
        // What is closed for good may have let go of its view.
        if (ViewComponent != null)
            ShowComponent(false);
        isActive = false;
    }

    private bool IsMine(object? moduleName) => moduleName is string name && name == GetModuleName();
}
