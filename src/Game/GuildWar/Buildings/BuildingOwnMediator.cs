namespace Game.GuildWar.Buildings;

/// <summary>Lets the player choose a post, and decides what follows a refusal about one.</summary>
[StartupMediator(129, ApplicationFacade.MODULE_BUILDING_OWN)]
public sealed class BuildingOwnMediator(BuildingOwnView view) : GameModuleMediator(nameof(BuildingOwnMediator), view)
{
    private GvGOwnBuildingPageVO? mInnerData;

    private static NewGvGProxy War => NewGvGProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.MODULE_BUILDING_OWN;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_GVG_MAINBASE);
        SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO("manage", mInnerData?.memberType != GuildMemberType.LEADER));
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName is ApplicationFacade.MODULE_BUILDING_EDIT or ApplicationFacade.MODULE_DECK_MANAGER)
            War.RequestOwnBuildingInfo();
    }

    [Hears(ApplicationFacade.MODULE_BUILDING_OWN)]
    private void Open(GvGOwnBuildingPageVO page)
    {
        mInnerData = page;
        view.SetContent(page);
        if (!isActive)
            Push();
    }

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void GoOnAfter(BaseVO refused)
    {
        switch (refused.code, refused.action)
        {
            case (ServerErrorCode.GVG_BUILDING_DEPLOY_FULL, NewGvGProxy.PartyAction):
                War.RequestOwnBuildingInfo();
                break;
            case (ServerErrorCode.GVG_OUT_OF_DEPLOYE_TIME, NewGvGProxy.DeployAction)
                when War.notificationAfterSave == ApplicationFacade.MENU_OPTION_GO_HOME:
                War.OnSaveGvGParty();
                break;
            case (ServerErrorCode.GVG_OUT_OF_DEPLOYE_TIME, _):
                SendNotification(ApplicationFacade.BACK_TO_GUILD_MAIN);
                break;
            case (_, NewGvGProxy.DeployAction):
                War.OnSaveGvGParty();
                break;
        }
    }
}
