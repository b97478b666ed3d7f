namespace Game.Events.Alchemy;

/// <summary>The hut, where recipes turn materials into products.</summary>
[InitView]
public class AlchemyMediator : BaseMediator
{
    private const int RequestDelayMs = 500, RevealDelayMs = 1000;

    public override string ViewPrefabPath => "Prefabs/Alchemy/AlchemyView";

    private static AlchemyProxy Hut => ProxyManager.GetProxy<AlchemyProxy>()!;

    private AlchemyView? HutView => View.OrNone() as AlchemyView;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationConstants.MODULE_ALCHEMY_ENTER, ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationConstants.MODULE_ALCHEMY_ENTER, AlchemyVO.EntranceVO entrance):
                MainContainer.ShowTransition(false, RevealDelayMs);
                SafePush();
                HutView?.SetContent(entrance, resetPage: true);
                break;
            case (ApplicationConstants.MODULE_ALCHEMY_ENTER, _):
                MainContainer.ShowTransition(true);
                FPSDisplay.SetTimeout(RequestDelayMs, Hut.ReqEntranceInfo);
                break;
            case (ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE, AlchemyVO.EntranceVO entrance):
                HutView?.SetContent(entrance, resetPage: false);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetOTABackground("bg_alchemy_xmas");
        ToolBarPanelHelper.SetToolBarPanel("module_alchemy");
    }

    protected override Change LoadsAgainAfter => Change.Time | Change.Means;

    protected override void LoadAgain() => Hut.ReqEntranceInfo();

    protected override void ViewEventHandler(string name, object? body)
    {
        if (name == ApplicationConstants.CLOSE)
            SafePop();
        else if (name == ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE && body is int row)
            Hut.ReqComposeItem(Hut.FormulaAt(row).synthetizeId);
    }
}
