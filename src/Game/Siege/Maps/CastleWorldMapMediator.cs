namespace Game.Siege.Maps;

/// <summary>The way into the siege: the player chooses a castle and marches there, or enters the one at which they stand.</summary>
[StartupMediator(80, ApplicationFacade.MODULE_CASTLE_WORLD_MAP)]
public sealed class CastleWorldMapMediator(CastleWorldMapView view) : SiegeMediator(NAME, view)
{
    public const string NAME = "CastleWorldMapMediator";

    private const string MarchButton = "castle_worldmap_march", EnterButton = "castle_worldmap_enter";
    private const float DepartureSeconds = 1;

    private CastleMarcher? marcher;

    /// <summary>The castle at which the player stands is chosen, so they can enter and not march.</summary>
    private bool staysHere;

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_WORLD_MAP;

    public override void OnRegister() => view.CastleTapped += Choose;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        MainContainer.SetCameraBackGround(Color.Black);
        SoundHelper.PlayBG(SoundName.BG_SIEGE_MAP);
        SendNotification(ChatConstants.SHOW_CHAT, true);
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "castlesiege_worldmap");
        ShowButtons();
    }

    public override void OnModuleSwitchedOut() => GuildCrest.ReleaseArt();

    [Hears(ApplicationFacade.NOTIFICATION_GET_CASTLES_RESPONSE)]
    private void Open(CastleSiegeVO siege)
    {
        marcher = new CastleMarcher(siege.castleGDS!, siege.userCastle);
        staysHere = !marcher.HasRoute;
        TakeOver();
        view.SetContent(siege, marcher);
        if (playerProxy is not { CastleStoryRead: false } settings)
            return;
        MainContainer.ShowCastleStory();
        settings.CastleStoryRead = true;
    }

    private void Choose(string castleId)
    {
        staysHere = castleId == marcher!.ReachedCastleID;
        if (!staysHere)
            marcher.SetCastleDestination(castleId);
        view.ShowRoute(staysHere ? null : marcher.curRoute);
        ShowButtons();
    }

    private void ShowButtons()
    {
        ToolBarPanelHelper.ShowButton(MarchButton, !staysHere && marcher is { HasRoute: true });
        ToolBarPanelHelper.ShowButton(EnterButton, staysHere && marcher?.CastleHere != null);
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_WORLDMAP_ENTER)]
    private void Enter() => marcher?.EnterCastle();

    [Hears(ApplicationFacade.MODULE_CASTLE_WORLDMAP_MARCHING)]
    private void SaveDestination() => marcher?.SaveDest();

    /// <summary>Also when the destination is changed during the march.</summary>
    [Hears(ApplicationFacade.SAVE_DEST_RESPONSE)]
    private void SetOff(CastleMoveVO reply)
    {
        MainContainer.instance?.MapFocusIn();
        view.CallLater(
            () => SendNotification(
                ApplicationFacade.OPEN_CASTLE_SIEGE_MARCHING_MODULE, new CastleMarchingMediator.Departure(marcher!, reply.eventLeftSecs)),
            DepartureSeconds);
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_SIEGE_RANK_RESPONSE)]
    private void ShowRanking(ArenaRankingListVO ranking) => view.OpenPVPRankDlg(ranking);
}
