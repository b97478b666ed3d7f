namespace Game.Towers.Climb;

/// <summary>The tower from outside. It keeps its doors up to date while the player is inside a floor.</summary>
[StartupMediator(102, ApplicationFacade.MODULE_TOWER_MAP)]
public class TowerMapMediator(TowerMapView view) : GameModuleMediator(nameof(TowerMapMediator), view)
{
    private TowerMapVO? map;

    public override string GetModuleName() => ApplicationFacade.MODULE_TOWER_MAP;

    public override void OnRegister() => view.topBar.onUpdateEnduranceHandler2 = UpdateEndurance;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_TOWER_MAP,
        ApplicationFacade.TOWER_MAP_RET,
        ApplicationFacade.TOWER_MAP_SHOW_FLOOR,
        ApplicationFacade.TOWER_MAP_SHOW_REWARD,
        ApplicationFacade.TOWER_MAP_SHOW_HELP,
        ApplicationFacade.TOWER_MAP_UPDATE_DOOR,
        ApplicationFacade.ITEM_LIST_UPDATED,
        ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ENTER_REPLY,
        ApplicationFacade.TOWER_MAP_CLAIM_SUCCEED,
        ApplicationFacade.TOWER_MAP_UPDATE_LIMIT,
        ApplicationFacade.TOWER_MAP_UPDATE_STAR_COUNT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_TOWER_MAP, _):
                TowerMapProxy.Instance?.getTowerMap();
                break;
            case (ApplicationFacade.TOWER_MAP_RET, TowerMapVO reply):
                Open(reply);
                break;
            case (ApplicationFacade.TOWER_MAP_SHOW_FLOOR, FloorNode floor):
                view.showFloor(floor);
                break;
            case (ApplicationFacade.TOWER_MAP_SHOW_REWARD, FloorNode floor):
                view.showReward(floor);
                break;
            case (ApplicationFacade.TOWER_MAP_SHOW_HELP, _) when isPeek:
                ShowHelp();
                break;
            case (ApplicationFacade.TOWER_MAP_UPDATE_DOOR, TowerMapUpdateDoorVO door):
                view.updateDoor(door);
                break;
            case (ApplicationFacade.ITEM_LIST_UPDATED, _) when isPeek:
                view.UpdateHoldings();
                break;
            case (ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ENTER_REPLY, BossTowerMapEnterVO reply):
                view.updateSword(reply.floorId);
                break;
            case (ApplicationFacade.TOWER_MAP_CLAIM_SUCCEED, TowerMapClaimRet reply):
                SoundHelper.PlaySFX(SoundName.BOSS_TOWER_TREASURE);
                view.setFloorClaimed(reply.floorId);
                break;
            case (ApplicationFacade.TOWER_MAP_UPDATE_LIMIT, string text) when text.Split('.') is [var id, var limit]:
                map?.findFloorNodeByFloorId(Number(id))?.limit = Number(limit);
                break;
            case (ApplicationFacade.TOWER_MAP_UPDATE_STAR_COUNT, int stars):
                map?.starCount = stars;
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_tower_sky");
        view.UpdateHoldings();
        view.UpdateAvatarPosition();
        SoundHelper.PlayBG(SoundName.BG_BOSSTOWER_MAIN);
    }

    public override void OnModuleSwitchedOut()
    {
        if (map == null)
            return;
        SendNotification(ApplicationFacade.QUEST_MAP_UPDATE_TOWER_STAR_COUNT, map.starCount);
        // The home screen may be shown again from the data that it has.
        ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.towerChests = map.CountOpenChests();
    }

    protected override void OnNewDay() => TowerMapProxy.Instance?.getTowerMap();

    private static int Number(string text) => int.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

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
            TowerMapProxy.Instance?.getTowerMap();
    }

    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.BOSS_TOWER);
}
