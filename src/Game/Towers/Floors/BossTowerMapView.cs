namespace Game.Towers.Floors;

/// <summary>A floor's board between the top bar and a panel with its three goals.</summary>
[StartupView(97, ApplicationFacade.MODULE_BOSS_TOWER_MAP)]
public sealed class BossTowerMapView : Component
{
    private const float paddingTop = 80, paddingRight = 156, paddingBottom = 10, margin = 20;

    /// <summary>How many floors up the land around the tower is out of sight.</summary>
    private const float FloorsToSky = 30;

    /// <summary>The country around the tower, larger than the screen: the higher the floor, the lower it lies.</summary>
    public Picture land = null!;

    public BossTowerMap map = null!;
    public TowerMapTopBar topBar = null!;
    public TierGachaRewardDialog tierGachaRewardDialog = null!;
    public BossTowerMapRewardDialog bossTowerMapRewardDialog = null!;

    /// <summary>Reckons from the middle of its lower edge.</summary>
    public ViewObject infoRoot = null!;
    public Sprite infoBackground = null!;
    public Label floorName = null!;
    public Label floorNum = null!;
    public Label treasureNum = null!;
    public Label bossNum = null!;
    public Label doorKeeperNum = null!;
    public ViewObject treasureStar = null!;
    public ViewObject bossStar = null!;
    public ViewObject doorKeeperStar = null!;

    private ViewObject[] Stars => [treasureStar, bossStar, doorKeeperStar];

    public void ResetStar() => Array.ForEach(Stars, star => star.Active = false);

    public void SetFloor(int floorId, int orderId)
    {
        floorName.Text = DataStr.getString("bossTower.floor.name." + Utils.IntToString(floorId));
        floorNum.Text = DataStr.getString("bossTower.floor.status1", orderId);
        ShowLand(Math.Min(1, orderId / FloorsToSky));
    }

    public void SetFloorInfo(int treasure, int treasureMax, int boss, int bossMax)
    {
        ShowGoal(treasureNum, "bossTower.floor.status2", treasureStar, treasure, treasureMax);
        ShowGoal(bossNum, "bossTower.floor.status3", bossStar, boss, bossMax);
        SetDoorKeeperStar();
    }

    public void SetDoorKeeperStar() => ShowGoal(doorKeeperNum, "bossTower.floor.status4", doorKeeperStar, map.hasBoss ? 0 : 1, 1);

    public void ShowExtraRewards(List<QuestRewardNewVO>? rewards)
    {
        if (rewards == null)
            return;
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_TREASURE);
        tierGachaRewardDialog.setRewards(rewards);
        tierGachaRewardDialog.show(true);
        tierGachaRewardDialog.SetTitleText("bossTower.floor.rewardTitle");
    }

    public void ShowExitRewards(BossTowerMapExitVO reply, Action closed)
    {
        var dialog = bossTowerMapRewardDialog;
        dialog.closeCallback = closed;
        dialog.SetActive(true);
        dialog.rewards.SetRewards(reply.rewards);
        dialog.SetStar(reply.star, Stars);
        dialog.SetTitleText(GDSProxy.Instance.GetBossTowerOrderId(BossTowerMapConfig.towerId, reply.floorId));
        dialog.SetEnduranceLimitIncrease(reply.maxEnduranceAdd);
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.TOWER_MAP_UPDATE_DOOR,
            new TowerMapUpdateDoorVO
            {
                floorId = reply.floorId, star = reply.star, rewards = reply.nextRewards, currentId = reply.next, unlockFloorIds = reply.unlock,
            });
    }

    /// <summary>Makes the board as large as fits beside the tool bar, and the panel as wide as the board.</summary>
    public void AdjustUI(int row, int column)
    {
        var info = infoBackground.LocalScale;
        var size = new Vector2(column * BossTowerMapConfig.width, row * BossTowerMapConfig.height);
        float room = Screen.Width - paddingRight;
        float free = Screen.Height - paddingTop - paddingBottom - info.Y * room / info.X;
        float zoom = Math.Min((room - margin) / size.X, (free - margin) / size.Y);

        map.LocalScale = new Vector3(zoom);
        map.LocalPosition = new Vector3((room - size.X * zoom) / 2, -paddingTop - (free - size.Y * zoom) / 2, 0);
        infoRoot.LocalScale = new Vector3(size.X * zoom / info.X);
        infoRoot.LocalPosition = new Vector3(room / 2, paddingBottom - Screen.Height, infoRoot.LocalPosition.Z);
    }

    /// <param name="climbed">0 shows its lower end, 1 its upper one.</param>
    private void ShowLand(float climbed)
    {
        float half = land.LocalScale.Y / 2;
        land.LocalPosition = land.LocalPosition with { X = Screen.Width / 2, Y = MathF.Round(float.Lerp(half - Screen.Height, -half, climbed)) };
    }

    private static void ShowGoal(Label label, string key, ViewObject star, int done, int all)
    {
        label.Text = DataStr.getString(key, done, all);
        star.Active = done == all;
    }
}
