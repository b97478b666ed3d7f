namespace Game.Towers.Climb;

/// <summary>A floor in the tower's wall: a door with its stars and rewards, or a chest.</summary>
public sealed class TowerFloor : Component
{
    private static readonly Color MainWay = Color.Parse("#FF8E00"), SideWay = Color.Parse("#62E0FF");

    /// <summary>This many pictures of locked doors take turns.</summary>
    private const int LockedDoors = 5;

    public Label floorNumLabel = null!;
    public ViewObject doorNode = null!;
    public Sprite doorSprite = null!;
    public ViewObject lockDoorSprite = null!;
    public Sprite lockedDoor = null!;
    public ViewObject yellowDoorGlow = null!;
    public ViewObject difficultyGlow1 = null!;
    public ViewObject difficultyGlow2 = null!;
    public ViewObject blueEye = null!;
    public ViewObject yellowEye = null!;
    public Label doorLabel = null!;
    public RewardStrip doorRewards = null!;
    public ViewObject starNode = null!;
    public List<ViewObject> stars = [];
    public ViewObject rewardNode = null!;
    public Label rewardLabel = null!;
    public Sprite rewardChest = null!;

    public FloorNode? d { get; private set; }

    public void setContent(FloorNode? floor)
    {
        d = floor;
        SetActive(floor != null);
        if (floor == null)
            return;

        floorNumLabel.Text = Utils.IntToString(floor.orderId);
        doorLabel.Text = rewardLabel.Text = DataStr.getString("bossTower.floor.name." + Utils.IntToString(floor.floorId));
        doorNode.Active = floor.floorType is FloorType.TowerFloor or FloorType.Optional;
        rewardNode.Active = floor.floorType == FloorType.Rewards;
        rewardChest.SpriteName = floor.claimed == 1 ? "towerMapChest_open" : "towerMapChest";
        if (doorNode.Active)
            ShowDoor(floor);
    }

    private void ShowDoor(FloorNode floor)
    {
        bool isOpen = floor.locked == 0;
        bool isMainWay = GDSProxy.Instance.GetBossTowerFloorDifficultyLevel(BossTowerMapConfig.towerId, floor.floorId) == 1;
        doorSprite.SetActive(isOpen);
        doorSprite.SpriteName = floor.isCurrentLevel ? "door_grey" : "door_close";
        lockDoorSprite.Active = !isOpen;
        lockedDoor.SpriteName = "door_locked_" + Utils.IntToString(floor.floorId % LockedDoors);
        yellowDoorGlow.Active = isOpen && floor.isCurrentLevel;
        difficultyGlow1.Active = isMainWay && floor.star != 0;
        difficultyGlow2.Active = !isMainWay && floor.star != 0;
        yellowEye.Active = isOpen && isMainWay;
        blueEye.Active = isOpen && !isMainWay;
        doorLabel.Color = isMainWay ? MainWay : SideWay;
        doorRewards.SetRewards(floor.rewards);
        starNode.Active = isOpen;
        for (int i = 0; i < stars.Count; i++)
            stars[i].Active = floor.star > i;
    }

    private void floorClick()
    {
        if (d == null || (doorNode.Active && d.locked == 1))
            return;
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (doorNode.Active)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.TOWER_MAP_SHOW_FLOOR, d);
        else if (rewardNode.Active && d.claimed == 0)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.TOWER_MAP_SHOW_REWARD, d);
    }
}
