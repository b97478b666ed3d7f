namespace Game.Home.EventCentre;

/// <summary>Opens the billboard whenever something for one of its tabs arrives, whoever has asked for it.</summary>
[StartupMediator(154, "billborad")]
public sealed class BillBoardMediator(BillBoardView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "BillBoardMediator";

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        base.OnRegister();
        view.OnToggleClick += OpenChildView;
        view.OnViewCreate += RegisterChildView;
        view.OnCloseClick += ViewClosed;
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        base.OnModuleReturned(lastModuleName);
        view.RefreshView();
    }

    /// <summary>Some events have ended, and others have begun.</summary>
    protected override void LoadAgain()
    {
        if (view.ShowsEvents)
            ProxyManager.GetProxy<EventCenterProxy>()?.GetEventCenter();
        else if (view.News != null)
            ProxyManager.GetProxy<GameMessageProxy>()?.getSystemMessage();
    }

    /// <summary>Some events end at other times than midnight, and the news about them would lead to a closed door.</summary>
    [Hears(ApplicationFacade.GAME_TICK)]
    private void DropEndedNews()
    {
        if (isPeek && view.News is { IsOutdated: true } news)
            Reload.Begin(this, news.DropEnded);
    }

    [Hears(ApplicationFacade.SHOW_EVENT_CENTER, ApplicationFacade.PAYMENT_MANIFEST, ApplicationFacade.MSG_SYSMSG_REPLY)]
    private void Show(object? content)
    {
        if (!isActive)
        {
            if (content is EventCenterVO { EventItems: not { Count: > 0 } })
                return;
            Push(needBottom: true);
        }

        view.ShowView(content);
    }

    private void OpenChildView(string module) =>
        SendNotification(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(module, null));

    private void RegisterChildView(Component tab)
    {
        if (tab is PaymentPanelView payment)
            ApplicationFacade.Instance.RegisterMediator(new PaymentPanelMediator(payment));
    }

    private void ViewClosed()
    {
        string?[] open = [.. ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Select(module => module.GetModuleName()) ?? []];
        if (open.Length < 2 || (open[1] != EventCenterProxy.popUpParentModule && !IsWorkLostAtHome(open)))
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        Pop();
    }

    /// <summary>The way through a rival's building can't be taken up again, and what it has cost would be lost.</summary>
    private static bool IsWorkLostAtHome(string?[] open) =>
        DeckManagerPanelMediator.IsUnsavedPartyOpen || open.Contains(ApplicationFacade.MODULE_GVG_QUEST);
}
