namespace Game.GuildWar.Buildings;

/// <summary>The battle's screen, from which the player sets out into the rival's buildings.</summary>
[StartupMediator(130, ApplicationFacade.MODULE_BUILDING_OPP)]
public class BuildingOppMediator(BuildingOppView view) : GameModuleMediator(nameof(BuildingOppMediator), view)
{
    public const string GET_SELF_DEFENCY_INFO = "get_self_defency_info";
    public const string REFRESH = "buildingoppmediator_refresh";

    /// <summary>The type of <see cref="GET_SELF_DEFENCY_INFO"/> when it brings the reply.</summary>
    public const string ServerResponse = "server_response";

    public override string GetModuleName() => ApplicationFacade.MODULE_BUILDING_OPP;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_BUILDING_OPP, ApplicationFacade.GAME_TICK, GET_SELF_DEFENCY_INFO, REFRESH];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_BUILDING_OPP, GvGOppBuildingPageVO page):
                view.SetContent(page);
                if (!isActive)
                    Push();
                break;
            case (ApplicationFacade.GAME_TICK, _) when isActive:
                view.OnGameTick();
                break;
            case (GET_SELF_DEFENCY_INFO, GvGOppBuildingPageVO own) when notification.Type == ServerResponse:
                view.mSelfBuildingView.SetContent(own);
                break;
            case (GET_SELF_DEFENCY_INFO, _) when notification.Type is null or "" or "send_request":
                NewGvGProxy.Instance?.GetSelfDefenceInfo();
                break;
            case (REFRESH, _):
                NewGvGProxy.Instance?.RequestOppBuildingInfo();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_GVG_BATTLEGROUND);
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName is ApplicationFacade.MODULE_GVG_QUEST or ApplicationFacade.MODULE_VERSUS_ANIM or ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT)
            NewGvGProxy.Instance?.RequestOppBuildingInfo();
    }
}
