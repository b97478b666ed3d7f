namespace Game.Pvp.Results;

/// <summary>Shows the points of a battle between two parties. A battle without points passes straight through.</summary>
[StartupMediator(4, ApplicationFacade.MODULE_PVP_RESULT)]
public class PVPResultMediator : GameModuleMediator
{
    private static readonly Dictionary<string, PVPMode> modes = new()
    {
        [ApplicationFacade.PVP_BATTLE_RESULT_LOADED] = PVPMode.PVP_ARENA,
        [ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_RESULT_LOADED] = PVPMode.PVP_CASTLE_MARCHING_ENCOUNTER,
        [ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_NPC_RESULT_LOADED] = PVPMode.PVP_CASTLE_NPC_ENCOUNTER,
        [ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_GARRISON_RESULT_LOADED] = PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER,
    };

    private readonly PVPResultViewNew theView;
    private PVPResultVO? mData;

    public PVPResultMediator(PVPResultViewNew view)
        : base("pvp_results_mediator", view)
    {
        theView = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PVP_RESULT;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        .. modes.Keys, ApplicationFacade.MENU_OPTION_PVP_RESULT_OK, ApplicationFacade.NOTIFICATION_CLOSE_PVP_RESULT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (modes.TryGetValue(notification.Name, out PVPMode mode))
            Open(notification.Body as PVPResultVO, mode);
        else if (notification.Name == ApplicationFacade.MENU_OPTION_PVP_RESULT_OK && isActive)
            OnOk();
        else if (notification.Name == ApplicationFacade.NOTIFICATION_CLOSE_PVP_RESULT && isPeek)
            Pop();
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_pvp");
        theView.HideDummyItem();
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == PVPResultViewNew.AC_CLOSE_DUMMY_ITEM && isPeek)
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

    private void OnOk()
    {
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
