namespace Game.Pvp.Results;

/// <summary>Shows the points of a battle between two parties. A battle without points passes straight through.</summary>
[StartupMediator(4, ApplicationFacade.MODULE_PVP_RESULT)]
public sealed class PVPResultMediator : GameModuleMediator
{
    private readonly PVPResultViewNew theView;
    private PVPResultVO? mData;

    public PVPResultMediator(PVPResultViewNew view)
        : base("pvp_results_mediator", view)
    {
        theView = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PVP_RESULT;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        theView.HideDummyItem();
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == PVPResultViewNew.AC_CLOSE_DUMMY_ITEM)
            Close();
    }

    [Hears(ApplicationFacade.PVP_BATTLE_RESULT_LOADED)]
    private void ShowArenaBattle(PVPResultVO? record) => Open(record, PVPMode.PVP_ARENA);

    [Hears(ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_RESULT_LOADED)]
    private void ShowMarchingBattle(PVPResultVO? record) => Open(record, PVPMode.PVP_CASTLE_MARCHING_ENCOUNTER);

    [Hears(ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_NPC_RESULT_LOADED)]
    private void ShowGuardBattle(PVPResultVO? record) => Open(record, PVPMode.PVP_CASTLE_NPC_ENCOUNTER);

    [Hears(ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_GARRISON_RESULT_LOADED)]
    private void ShowGarrisonBattle(PVPResultVO? record) => Open(record, PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER);

    [Hears(ApplicationFacade.NOTIFICATION_CLOSE_PVP_RESULT)]
    private void Close()
    {
        if (isPeek)
            Pop();
    }

    private void Open(PVPResultVO? record, PVPMode mode)
    {
        mData = record;
        Push();
        if (record?.thirdResult != null)
            theView.SetContent(record, mode);
        else
            Pop();
    }

    [Hears(ApplicationFacade.MENU_OPTION_PVP_RESULT_OK)]
    private void OnOk()
    {
        if (!isActive)
            return;
        switch (theView.pvpMode)
        {
            case PVPMode.PVP_ARENA when mData?.specialItems is { points: > 0 } items:
                MainContainer.HideSideBar();
                theView.ShowDummyItem(items);
                break;
            case PVPMode.PVP_ARENA:
                Pop();
                break;
            case PVPMode.PVP_CASTLE_MARCHING_ENCOUNTER:
                MainContainer.instance?.MapFocusIn();
                SendNotification(ApplicationFacade.NOTIFICATION_ENCOUNTER_BATTLE_RESPONSE, mData);
                theView.CloseSoon();
                break;
            case PVPMode.PVP_CASTLE_NPC_ENCOUNTER:
                SendNotification(ApplicationFacade.MODULE_CASTLE_NPC_BATTLE_RESULT, mData);
                break;
            case PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER:
                SendNotification(ApplicationFacade.MODULE_CASTLE_GARRISON_BATTLE_RESULT, mData);
                break;
        }
    }
}
