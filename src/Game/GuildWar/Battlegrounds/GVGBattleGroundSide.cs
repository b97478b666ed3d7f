namespace Game.GuildWar.Battlegrounds;

/// <summary>One guild's buildings on the battleground. The enemy's are mirrored, and lie in fog until a neighbour falls.</summary>
public sealed class GVGBattleGroundSide : Component
{
    private const int FrontRows = 3;

    public GvGBuilding BuildingPrefab = null!;
    public ViewObject BuildingsRoot = null!;

    private readonly Dictionary<(int Column, int Row), GvGBuilding> buildings = [];
    private int RowNum;
    private int ColNum;
    private bool isPlayerSide;

    public event Action<GvGBuilding>? BuildingClickHandler;

    /// <summary>A building has changed its looks since the last capture.</summary>
    public bool IsDisplayInfoDirty => buildings.Values.Any(building => building.IsDisplayInfoDirty);

    public Vector3 GetCenterInWorld() => BuildingsRoot.Position;

    public void SetContent(Vector2 offset, Vector2 cell, GvGBattleGroundBattleBuildingsInfo info, bool playerSide)
    {
        (RowNum, ColNum, isPlayerSide) = (info.RowNum, info.ColNum, playerSide);
        foreach (var record in (info.Buildings ?? []).Where(record => record.Column < ColNum && record.Row >= 0 && record.Row < RowNum))
        {
            var place = new Vector3(cell.X * (record.Column - ColNum / 2) * (playerSide ? 1 : -1), cell.Y * (RowNum / 2 - record.Row), 0);
            var building = buildings[CellOf(record)] = BuildingPrefab.Copy(BuildingsRoot, place);
            building.clickHandler += clicked => BuildingClickHandler?.Invoke(clicked);
        }

        BuildingsRoot.LocalPosition = new Vector3(offset, BuildingsRoot.LocalPosition.Z);
        RefreshContent(info);
    }

    public void RefreshContent(GvGBattleGroundBattleBuildingsInfo info)
    {
        var records = info.Buildings ?? [];
        foreach (var record in records)
        {
            bool isFront = record.Column == ColNum - 1 && record.Row < FrontRows;
            bool isSeen = isPlayerSide || isFront || records.Exists(other => other.LifePoint < 1 && StepsBetween(record, other) <= 1);
            At(record)?.SetContent(record, isPlayerSide, inBattleGround: true, inFog: !isSeen);
        }
    }

    public void SetBuildingLifePoint(GvGBuildingData record, int lp)
    {
        At(record)?.SetLifePoint(lp);
        if (lp > 0 || isPlayerSide)
            return;
        foreach (var neighbour in buildings.Values.Where(building => StepsBetween(building.buildingVO!, record) == 1))
            neighbour.SetInFog(false);
    }

    /// <summary>Counts those who still stand.</summary>
    public void SetBuildingPlayerNum(GvGBuildingDetail detail)
    {
        if (detail.attackSlot != null)
            At(detail)?.indicatorATK.Text = BuildingTexts.Posts(GvGBuilding.GetAvailablePlayer(detail.attackSlot), detail.attackSlotMax);
        if (detail.defendSlot != null)
            At(detail)?.indicatorDefense.Text = BuildingTexts.Posts(GvGBuilding.GetAvailablePlayer(detail.defendSlot), detail.defendSlotMax);
    }

    public void ShowIndicator(bool show)
    {
        foreach (var building in buildings.Values)
            building.ShowIndicator(show);
    }

    public void ShowLife(bool show)
    {
        foreach (var building in buildings.Values)
            building.ShowLife(show);
    }

    public void SetPlayerIntoSlot(int index)
    {
        foreach (var building in buildings.Values)
            building.SetHasPlayer(building.buildingVO!.index == index);
    }

    public void ClearDisplayInfoDirty()
    {
        foreach (var building in buildings.Values)
            building.IsDisplayInfoDirty = false;
    }

    /// <param name="cell">Counted row by row.</param>
    public GvGBuilding? GetBuilding(int cell) => ColNum == 0 ? null : buildings.GetValueOrDefault((cell % ColNum, cell / ColNum));

    private static (int Column, int Row) CellOf(GvGBuildingData record) => (record.Column, record.Row);

    private static int StepsBetween(GvGBuildingData one, GvGBuildingData other) =>
        Math.Abs(one.Column - other.Column) + Math.Abs(one.Row - other.Row);

    private GvGBuilding? At(GvGBuildingData record) => buildings.GetValueOrDefault(CellOf(record));
}
