namespace Game.Towers.Climb;

/// <summary>The tower, two floors to a storey, to be scrolled before a sky that moves more slowly.</summary>
[StartupView(98, ApplicationFacade.MODULE_TOWER_MAP)]
public sealed class TowerMapView : Component
{
    private const int Outside = -1;
    private const float StoreyHeight = 240;

    /// <summary>This much of the tower's foot lies below the lowest storey.</summary>
    private const float FootHeight = 20;

    /// <summary>The clouds repeat after this height.</summary>
    private const float SkyHeight = 499, SkyFactor = 0.18f;

    public ScrollPanel panel = null!;

    /// <summary>The first storey hangs from here.</summary>
    public ViewObject table = null!;
    public TowerUnit towerUnitPrefab = null!;
    public ViewObject foot = null!;
    public ViewObject wall = null!;
    public ViewObject cloudCover = null!;
    public TowerMapTopBar topBar = null!;
    public TowerMapKeyList keyList = null!;
    public TowerInfo towerInfo = null!;
    public TowerRewardInfo towerRewardInfo = null!;
    public Label starLabel = null!;

    /// <summary>The scroll bar's track, and on it the mark of the player's floor.</summary>
    public Sprite track = null!;
    public Sprite leadavatar = null!;

    /// <summary>The scroll bar's handle, and the light that goes with it.</summary>
    public Sprite knob = null!;
    public Sprite scrollbarLight = null!;

    private readonly List<TowerUnit> floors = [];
    private TowerMapVO d = new();

    private List<FloorNode> Nodes => d.floors ?? [];

    public void setContent(TowerMapVO map)
    {
        d = map;
        towerInfo.SetActive(false);
        towerRewardInfo.SetActive(false);
        FloorNode[][] storeys = [.. Nodes.Chunk(2).Reverse()];
        Utils.SetListContent(towerUnitPrefab, table, floors, storeys, (index, unit, pair) =>
        {
            unit.LocalPosition = new Vector3(0, -(index + 0.5f) * StoreyHeight, 0);
            unit.setContent(pair.ElementAtOrDefault(1), pair[0]);
        });

        // Storeys out of sight are hidden, which must not shorten the way.
        foot.LocalPosition = foot.LocalPosition with { Y = -(storeys.Length + 0.5f) * StoreyHeight };
        float top = Screen.Height / 2f, bottom = table.LocalPosition.Y - storeys.Length * StoreyHeight - FootHeight;
        panel.bounds = Box2.Around(new Vector2(0, (top + bottom) / 2), new Vector2(panel.ClipSize.X, top - bottom));
        moveToFloor(GetIndexDown());
        UpdateAvatarPosition();
        keyList.ShowItems();
    }

    /// <summary>How many floors lie above the player's.</summary>
    public int GetIndexDown() =>
        Nodes.Count - 1 - (d.currentFloorId == Outside
            ? d.getFocusIndex()
            : Math.Max(0, Nodes.FindIndex(floor => floor.floorId == d.currentFloorId)));

    public void UpdateAvatarPosition()
    {
        starLabel.Text = FormattableString.Invariant($"{d.starCount}/{d.starTotal}");
        float way = track.LocalScale.Y - leadavatar.LocalScale.Y;
        float share = Nodes.Count == 0 ? 0 : GetIndexDown() / (float)Nodes.Count;
        leadavatar.LocalPosition = leadavatar.LocalPosition with { Y = way / 2 - way * share };
    }

    public void updateSword(int newFloorId)
    {
        d.currentFloorId = newFloorId;
        d.fixData();
        Redraw();
    }

    public void updateDoor(TowerMapUpdateDoorVO door)
    {
        if (d.findFloorNodeByFloorId(door.floorId) is { } left)
            (left.star, left.rewards) = (Math.Max(left.star, door.star), door.rewards ?? left.rewards);
        foreach (int id in door.unlockFloorIds ?? [])
            d.findFloorNodeByFloorId(id)?.locked = 0;
        updateSword(Outside);
    }

    public void setFloorClaimed(int floorId)
    {
        d.findFloorNodeByFloorId(floorId)?.claimed = 1;
        Redraw();
    }

    public void playCloudAnim()
    {
        cloudCover.Active = true;
        MainContainer.DisableTouchForAWhile(1);
        CallLater(() => cloudCover.Active = false, 1);
    }

    public void showFloor(FloorNode floor)
    {
        towerInfo.SetActive(true);
        towerInfo.setContent(floor, d.findFloorNodeByFloorId(d.currentFloorId));
    }

    public void showReward(FloorNode floor)
    {
        towerRewardInfo.SetActive(true);
        towerRewardInfo.setContent(floor);
    }

    protected override void LateFrame()
    {
        float scrolled = panel.LocalPosition.Y;
        wall.LocalPosition = wall.LocalPosition with { Y = (scrolled * SkyFactor + SkyHeight) % SkyHeight };
        scrollbarLight.LocalPosition = scrollbarLight.LocalPosition with { Y = knob.LocalPosition.Y };
        for (int i = 0; i < floors.Count && 2 * i < Nodes.Count; i++)
            floors[i].SetActive(Math.Abs(scrolled + table.LocalPosition.Y + floors[i].LocalPosition.Y) < Screen.Height / 2f + StoreyHeight);
    }

    /// <summary>Scrolls down by half a storey for each floor above, but not as far as the foot.</summary>
    private void moveToFloor(int indexDown)
    {
        int above = Math.Max(0, Nodes.Count % 2 == 0 ? indexDown - 1 : indexDown);
        float lowest = panel.bounds.Height - panel.ClipSize.Y - FootHeight;
        panel.ResetPosition();
        panel.MoveRelative(new Vector2(0, Math.Clamp(above * StoreyHeight / 2, 0, Math.Max(0, lowest))));
        panel.UpdateScrollBars();
    }

    private void Redraw() => floors.ForEach(unit => unit.Redraw());
}
