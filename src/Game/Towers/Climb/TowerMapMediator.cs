namespace Game.Towers.Climb;

/// <summary>The tower from outside. It keeps its doors up to date while the player is inside a floor.</summary>
[StartupMediator(102, ApplicationFacade.MODULE_TOWER_MAP)]
public sealed class TowerMapMediator(TowerMapView view) : GameModuleMediator(nameof(TowerMapMediator), view)
{
    private TowerMapVO? map;

    public override string GetModuleName() => ApplicationFacade.MODULE_TOWER_MAP;

    public override void OnRegister() => view.topBar.onUpdateEnduranceHandler2 = UpdateEndurance;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_tower_sky");
        view.UpdateAvatarPosition();
        SoundHelper.PlayBG(SoundName.BG_BOSSTOWER_MAIN);
    }

    public override void OnModuleSwitchedOut()
    {
        if (map != null)
            SendNotification(ApplicationFacade.QUEST_MAP_UPDATE_TOWER_STAR_COUNT, map.starCount);
    }

    protected override void LoadAgain() => AskForTower();

    private static int Number(string text) => int.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    [Hears(ApplicationFacade.MODULE_TOWER_MAP)]
    private void AskForTower() => TowerMapProxy.Instance?.getTowerMap();

    [Hears(ApplicationFacade.TOWER_MAP_RET)]
    private void Open(TowerMapVO reply)
    {
        if (reply.state != null)
            view.topBar.SetEndurance(reply.state);

        // After a refill the tower is on screen already, and keeps the record that its doors show.
        reply.fixData();
        if (isActive)
        {
            map?.TakeEntriesFrom(reply);
            return;
        }

        map = reply;
        Push();
        view.setContent(map);
        view.playCloudAnim();
        if (map.showHelp)
            ShowHelp();
    }

    private void UpdateEndurance()
    {
        if (isPeek)
            AskForTower();
    }

    [Hears(ApplicationFacade.TOWER_MAP_SHOW_FLOOR)]
    private void ShowFloor(FloorNode floor) => view.showFloor(floor);

    [Hears(ApplicationFacade.TOWER_MAP_SHOW_REWARD)]
    private void ShowReward(FloorNode floor) => view.showReward(floor);

    [Hears(ApplicationFacade.TOWER_MAP_CLAIM_SUCCEED)]
    private void ShowClaimed(TowerMapClaimRet reply) => view.setFloorClaimed(reply.floorId);

    [Hears(ApplicationFacade.TOWER_MAP_UPDATE_DOOR)]
    private void UpdateDoor(TowerMapUpdateDoorVO door) => view.updateDoor(door);

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ENTER_REPLY)]
    private void MarkEntered(BossTowerMapEnterVO reply) => view.updateSword(reply.floorId);

    /// <param name="limit">The floor's id and how often it can still be entered, with a dot between.</param>
    [Hears(ApplicationFacade.TOWER_MAP_UPDATE_LIMIT)]
    private void UpdateEntries(string limit)
    {
        if (limit.Split('.') is [var id, var entries])
            map?.findFloorNodeByFloorId(Number(id))?.limit = Number(entries);
    }

    [Hears(ApplicationFacade.TOWER_MAP_UPDATE_STAR_COUNT)]
    private void UpdateStars(int stars) => map?.starCount = stars;

    [Hears(ApplicationFacade.TOWER_MAP_SHOW_HELP)]
    private void OnHelpButton()
    {
        if (isPeek)
            ShowHelp();
    }

    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.BOSS_TOWER);
}
