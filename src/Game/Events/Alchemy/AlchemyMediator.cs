namespace Game.Events.Alchemy;

/// <summary>The hut, where recipes turn materials into products.</summary>
[InitView]
public sealed class AlchemyMediator : BaseMediator
{
    private const int RequestDelayMs = 500, RevealDelayMs = 1000;

    public override string ViewPrefabPath => "Prefabs/Alchemy/AlchemyView";

    private static AlchemyProxy Hut => ProxyManager.GetProxy<AlchemyProxy>()!;

    private AlchemyView? HutView => View.OrNone() as AlchemyView;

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

    [Hears(ApplicationConstants.MODULE_ALCHEMY_ENTER)]
    private void Enter(object? answer)
    {
        if (answer is not AlchemyVO.EntranceVO entrance)
        {
            MainContainer.ShowTransition(true);
            FPSDisplay.SetTimeout(RequestDelayMs, Hut.ReqEntranceInfo);
            return;
        }

        MainContainer.ShowTransition(false, RevealDelayMs);
        SafePush();
        HutView?.SetContent(entrance, resetPage: true);
    }

    [Hears(ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE)]
    private void ShowComposed(AlchemyVO.EntranceVO entrance) => HutView?.SetContent(entrance, resetPage: false);
}
