namespace Game.App.Modules;

/// <summary>Base of all screens: a mediator that the module stack can show, hide, return to and close.</summary>
public abstract class ModuleMediator(string name, object? viewComponent = null) : Mediator(name, viewComponent), IViewModule
{
    public const string MODULE_NAME = "";

    /// <summary>The module shown last; outlives restarts.</summary>
    public static string activeModuleName = "XXXXXXXXXXXXXX";

    protected bool isActive;

    /// <summary>A day has begun while another module lay over this one.</summary>
    private bool isOfYesterday;

    /// <summary>The player's values or items have changed while another module lay over this one.</summary>
    private bool hasMissedChanges;

    public bool IsActive => isActive;

    /// <summary>Whether this module lies on top of the stack.</summary>
    public bool isPeek => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == GetModuleName();

    public override IList<string> ListNotificationInterests()
    {
        IList<string> interests = base.ListNotificationInterests();
        interests.Add(ApplicationFacade.MODULE_STACK_SHOW);
        interests.Add(ApplicationFacade.MODULE_STACK_RETURN);
        interests.Add(ApplicationFacade.MODULE_STACK_HIDE);
        interests.Add(ApplicationFacade.NOTIFICATION_MODULE_STACK_WILL_POP);
        interests.Add(ApplicationFacade.NEW_DAY);
        interests.Add(ApplicationFacade.USER_INFO_UPDATE);
        interests.Add(ApplicationFacade.ITEM_LIST_UPDATED);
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
                OnModuleReturned(names[0]);
                break;
            case ApplicationFacade.NEW_DAY:
                isOfYesterday = ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Contains(this) == true;
                TurnToNewDay();
                break;
            case ApplicationFacade.USER_INFO_UPDATE or ApplicationFacade.ITEM_LIST_UPDATED:
                hasMissedChanges |= !isPeek;
                break;
            case ApplicationFacade.RESULT_ERROR_POP_FINISHED
                when isPeek && notification.Body is BaseVO refused && ServerErrorCode.TellsOfOtherWindow(refused.code):
                OnOutdated();
                break;
        }
    }

    public abstract string? GetModuleName();

    public virtual void HideModule() => Hide();

    public virtual void ShowView() => Show();

    public virtual void ReturnFromModule(string lastModuleName) => OnModuleReturned(lastModuleName);

    public virtual void PopupModule() => Close();

    public virtual void Push(bool needBottom = false)
    {
        isOfYesterday = hasMissedChanges = false;
        SendNotification(ApplicationFacade.PUSH_MODULE_STACK, new ModuleContextVO(this, needBottom));
    }

    /// <summary>Closes this module; what has been opened above it stays. One that isn't open closes the top.</summary>
    public void Pop(bool bShowNext = true)
    {
        if (ProxyManager.GetProxy<ModuleStackProxy>()?.CloseCovered(this, bShowNext) != true)
            PopTop(bShowNext);
    }

    public void Pop(HashSet<string> ignore, bool bShowNext = true, bool bNotification = false) =>
        SendNotification(
            ApplicationFacade.POP_MODULE_STACK_IGNORE,
            new ModulePopVO { ignores = ignore, showNext = bShowNext, notification = bNotification });

    public void ClearStack(bool bForceClearAll = false) =>
        SendNotification(ApplicationFacade.CLEAR_MODULE_STACK, bForceClearAll);

    public void UpdateBottomModuleState(bool needBottom) =>
        SendNotification(ApplicationFacade.NOTIFICATION_UPDATE_BOTTOM_MODULE_STATE, new[] { GetModuleName(), needBottom.ToString() });

    /// <summary>The module came on screen; also after a dialog above it closed, so it must bear being called again.</summary>
    public virtual void OnModuleSwitchedIn() { }

    public virtual void OnModuleSwitchedOut() { }

    public virtual void OnModulePopup() { }

    public virtual void OnModuleReturned(string lastModuleName) { }

    /// <summary>
    /// A new day has begun since the module was opened, or the server's clock was put right, and it lies on top. Screens with daily
    /// tries, tasks or prices ask for them again.
    /// </summary>
    protected virtual void OnNewDay() { }

    /// <summary>
    /// The player's values or items have changed while another module lay over this one, and it lies on top again. Screens whose lists
    /// come from the server ask for them again; what they read from the models, they <see cref="Component.Follow"/>.
    /// </summary>
    protected virtual void OnMeansChanged() { }

    /// <summary>
    /// The player has read a refusal, because another window has sold, locked or used a card or a piece that this screen still offers.
    /// Screens on which they are chosen ask for them again, or every further try would end the same way.
    /// </summary>
    protected virtual void OnOutdated() { }

    /// <summary>Closes whichever module lies on top.</summary>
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
        OnModuleSwitchedIn();
        activeModuleName = GetModuleName() ?? "";
        TakeMissedChanges();
        TurnToNewDay();
    }

    private void TakeMissedChanges()
    {
        if (!hasMissedChanges || !isPeek)
            return;
        hasMissedChanges = false;
        OnMeansChanged();
    }

    private void TurnToNewDay()
    {
        if (!isOfYesterday || !isPeek)
            return;
        isOfYesterday = false;
        OnNewDay();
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
