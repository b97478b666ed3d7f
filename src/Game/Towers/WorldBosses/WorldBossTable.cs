namespace Game.Towers.WorldBosses;

/// <summary>One of the screen's lists.</summary>
public sealed class WorldBossTable : Component
{
    public ScrollPanel dragPanel = null!;
    public Table grid = null!;
    public WorldBossCellView itemPrefab = null!;
    public ViewObject emptyHint = null!;

    /// <summary>A boss that is alone in its list stands on the altar below: alive, or as stone once it was slain.</summary>
    public OTA_Texture loneBoss = null!;

    /// <summary>What lies at the feet of a boss that was slain.</summary>
    public ViewObject spoils = null!;

    private readonly List<WorldBossCellView> itemsList = [];
    private WorldBossTab mTab;

    public void SetContent(WorldBossTab tab, IEnumerable<IWorldBossCellVO>? rows)
    {
        mTab = tab;
        Utils.SetListContent<WorldBossCellView, IWorldBossCellVO>(
            itemPrefab, grid.Object, itemsList, [.. rows ?? []], (_, item, row) => item.SetContent(tab, row));
        Arrange();
        dragPanel.resetPosition = true;
    }

    public void UpdateItem(IWorldBossCellVO row) => FindItem(row)?.SetContent(mTab, row);

    public void RemoveItem(IWorldBossCellVO row)
    {
        FindItem(row)?.SetActive(false);
        Arrange();
        dragPanel.RestrictWithinBounds(instant: false);
    }

    // A list that was filled while hidden couldn't measure its rows.
    protected override void Enabled()
    {
        Arrange();
        dragPanel.resetPosition = true;
    }

    private WorldBossCellView? FindItem(IWorldBossCellVO row) => itemsList.Find(item => item.Object.Active && item.cellData?.cellId == row.cellId);

    private void Arrange()
    {
        grid.Reposition();
        var shown = itemsList.FindAll(item => item.Object.Active);
        emptyHint.Active = shown.Count == 0;
        var alone = shown is [var only] ? only.cellData as WorldBossItemVO : null;
        bool isSlain = mTab > WorldBossTab.MyJoined && alone is { result: true };
        bool isSeen = isSlain || (alone != null && mTab <= WorldBossTab.MyJoined);
        spoils.Active = isSlain;
        loneBoss.SetActive(isSeen);
        loneBoss.Get<Picture>()!.IsGray = isSlain;
        if (isSeen)
            loneBoss.SetBossRes(Utils.IntToString(alone!.imgID));
    }
}
