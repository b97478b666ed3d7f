namespace Game.GuildWar.Buildings;

/// <summary>The battle's screen, from which the player sets out into the rival's buildings.</summary>
[StartupMediator(130, ApplicationFacade.MODULE_BUILDING_OPP)]
public sealed class BuildingOppMediator(BuildingOppView view) : GameModuleMediator(nameof(BuildingOppMediator), view)
{
    public const string GET_SELF_DEFENCY_INFO = "get_self_defency_info";
    public const string REFRESH = "buildingoppmediator_refresh";

    public override string GetModuleName() => ApplicationFacade.MODULE_BUILDING_OPP;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_GVG_BATTLEGROUND);
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName is ApplicationFacade.MODULE_GVG_QUEST or ApplicationFacade.MODULE_VERSUS_ANIM
            or ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT)
            NewGvGProxy.Instance?.RequestOppBuildingInfo();
    }

    [Hears(ApplicationFacade.MODULE_BUILDING_OPP)]
    private void Open(GvGOppBuildingPageVO page)
    {
        view.SetContent(page);
        if (!isActive)
            Push();
    }

    [Hears(ApplicationFacade.GAME_TICK)]
    private void Tick()
    {
        if (isActive)
            view.OnGameTick();
    }

    [Hears(GET_SELF_DEFENCY_INFO)]
    private void ShowOwnDefence(GvGOppBuildingPageVO? own, string? type)
    {
        if (type == NotificationType.SERVER_RESPONSE && own != null)
            view.mSelfBuildingView.SetContent(own);
        else if (type is null or "" or NotificationType.SEND_REQUEST)
            NewGvGProxy.Instance?.GetSelfDefenceInfo();
    }

    [Hears(REFRESH)]
    private void Refresh() => NewGvGProxy.Instance?.RequestOppBuildingInfo();
}
