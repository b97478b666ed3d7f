namespace Game.GuildWar.Bases;

// The leader lets buildings change places, two at a time, and saves the layout.
public partial class GvGBaseView
{
    /// <summary>Places that are not saved yet, by the buildings' indexes.</summary>
    private readonly Dictionary<int, GvGMoveBuildingVO> moveBuildingChanges = [];

    private bool enableMovingBuildings;
    private bool isPlayingMoveBuilding;

    /// <summary>The map shows a layout that the server doesn't have.</summary>
    private bool hasFailedSave;

    /// <summary>The building that waits for its partner.</summary>
    private GvGBuilding? source;

    public bool HasUnsavedMoves => moveBuildingChanges.Count > 0;

    public void StartMove() => SetMoving(true);

    public void SaveMove()
    {
        bool hasChanges = moveBuildingChanges.Count > 0;
        var layout = buildingList.ConvertAll(building => PlaceOf(building.buildingVO!));
        foreach (var (building, place) in buildingList.Zip(layout))
            (building.buildingVO!.xPosition, building.buildingVO.yPosition) = (place.xPosition, place.yPosition);
        if (hasChanges)
            GvGProxy.Instance?.MoveBuildings(layout, OnSaveFailed);
        CancelMove();
    }

    public void CancelMove()
    {
        moveBuildingChanges.Clear();
        isPlayingMoveBuilding = false;
        foreach (var building in buildingList)
        {
            Tween.StopAll(building.Object);
            building.LocalPosition = GetBuildingPosition(building.buildingVO!);
        }

        SetMoving(false);
    }

    /// <summary>Closes the menu and puts marks, indicators and side buttons as the mode wants them.</summary>
    public void UpdateMovingBuildings()
    {
        source = null;
        _unshowBuildingMenu(animated: false);
        foreach (var building in buildingList)
        {
            building.EnableMove(enableMovingBuildings);
            building.SetMaskSize(buildingRectX, buildingRectY);
        }

        UpdateSidebar();
    }

    /// <summary>Loads the base again if a save has failed; that waits while the map is hidden.</summary>
    public void MakeUpForFailedSave()
    {
        if (!hasFailedSave || !this.IsAlive() || !Object.Shown)
            return;
        hasFailedSave = false;
        GvGProxy.Instance?.EnterGvGBase();
    }

    private void OnSaveFailed()
    {
        hasFailedSave = true;
        MakeUpForFailedSave();
    }

    private void SetMoving(bool isMoving)
    {
        enableMovingBuildings = isMoving;
        UpdateMovingBuildings();
    }

    private GvGMoveBuildingVO PlaceOf(GvGBuildingData building) =>
        moveBuildingChanges.GetValueOrDefault(building.index) ?? new GvGMoveBuildingVO(building.index, building.xPosition, building.yPosition);

    private Vector3 GetBuildingPosition(GvGBuildingData building)
    {
        var place = PlaceOf(building);
        return new Vector3(buildingRectX * (place.xPosition - 1), buildingRectY * (1 - place.yPosition), 0);
    }

    private void OnClickedMove(GvGBuilding clicked)
    {
        if (isPlayingMoveBuilding)
            return;
        if (source == null)
        {
            source = clicked;
            buildingList.ForEach(building => building.StartMove(building == clicked));
            return;
        }

        buildingList.ForEach(building => building.StopMove());
        if (source != clicked)
            SwapBuildingPosition(source, clicked);
        source = null;
    }

    private void SwapBuildingPosition(GvGBuilding one, GvGBuilding other)
    {
        var (first, second) = (PlaceOf(one.buildingVO!), PlaceOf(other.buildingVO!));
        isPlayingMoveBuilding = true;
        Send(one, second);
        Send(other, first);

        void Send(GvGBuilding building, GvGMoveBuildingVO to)
        {
            var record = building.buildingVO!;
            if ((to.xPosition, to.yPosition) == (record.xPosition, record.yPosition))
                moveBuildingChanges.Remove(record.index);
            else
                moveBuildingChanges[record.index] = to with { index = record.index };

            building.StartMove(isChosen: true);
            Tween.Move(building.Object, GetBuildingPosition(record), Seconds).OnDone(() =>
            {
                building.StopMove();
                isPlayingMoveBuilding = false;
            });
        }
    }
}
