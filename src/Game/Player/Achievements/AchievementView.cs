namespace Game.Player.Achievements;

/// <summary>Any number of achievements on seven rows. A row opens downwards to show its rewards.</summary>
public sealed class AchievementView : Component
{
    private const int Rows = 7;
    private const int RowSize = 230;

    /// <summary>How much higher an open row is.</summary>
    private const int itemOffset = 140;
    private const float MoveSeconds = 0.2f;

    public TopStatusBar topBar = null!;
    public RecyclingList list = null!;
    public AchievementItemView rowTemplate = null!;

    private readonly List<AchievementItemView> rows = [];
    private readonly HashSet<int> expanded = [];
    private List<AchievementItemVO> items = [];

    /// <summary>Shows the list from its top; what can be claimed is open.</summary>
    public void InitView(AchievementVO achievements)
    {
        items = achievements.Listed();
        if (rows.Count == 0)
            MakeRows();
        list.SetMaxCount(items.Count);
        list.InitData();
        expanded.Clear();
        expanded.UnionWith(Enumerable.Range(0, items.Count).Where(index => items[index].IsClaimable()));
        foreach (int index in expanded)
            list.SetItemOffset(index, itemOffset);
        for (int i = 0; i < Math.Min(Rows, items.Count); i++)
            OnItemMoved(rows[i].Object, i);
    }

    protected override void FirstShown()
    {
        topBar.HideAll();
        topBar.SetStatusValue(EStatusComponentID.ESC_CenterTitle, [DataStr.getString("common.achi.title")]);
    }

    private void MakeRows()
    {
        for (int i = 0; i < Rows; i++)
        {
            var row = rowTemplate.Copy(list.Object, new Vector3(0, 0, -1));
            row.OnShowRewards = () => Expand(row, !expanded.Contains(row.itemIndex));
            row.OnClaim = () => Claim(row);
            rows.Add(row);
        }

        list.itemSize = RowSize;
        list.OnItemMoved = OnItemMoved;
        list.SetItemListAsSelfChildren(needInit: true);
    }

    private Vector3 PlaceOf(int index) => new(0, -RowSize * index - itemOffset * expanded.Count(open => open < index), -1);

    private void OnItemMoved(ViewObject thing, int index)
    {
        var row = thing.Get<AchievementItemView>()!;
        Tween.StopAll(thing);
        row.LocalPosition = PlaceOf(index);
        row.itemIndex = index;
        row.SetContent(items[index]);
        row.SetShowReward(expanded.Contains(index), seconds: 0);
    }

    private void Expand(AchievementItemView row, bool isOpen)
    {
        if (!(isOpen ? expanded.Add(row.itemIndex) : expanded.Remove(row.itemIndex)))
            return;
        row.SetShowReward(isOpen, MoveSeconds);
        list.SetItemOffset(row.itemIndex, isOpen ? itemOffset : -itemOffset);
        foreach (var below in rows.Where(other => other.itemIndex > row.itemIndex))
            Tween.Move(below.Object, PlaceOf(below.itemIndex), MoveSeconds).OnDone(() => list.draggablePages?.InvalidateBounds());
    }

    /// <summary>The claim shows as done at once, and is undone if the server doesn't pay.</summary>
    private void Claim(AchievementItemView row)
    {
        var item = items[row.itemIndex];
        if (item.bClaimed)
            return;
        SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
        Expand(row, false);
        ShowClaimed(item, true);
        ProxyManager.GetProxy<AchievementProxy>()?.ClaimAchievements(item.ID, isPaid => ShowClaimed(item, isPaid));
    }

    private void ShowClaimed(AchievementItemVO item, bool isClaimed)
    {
        item.bClaimed = isClaimed;
        if (this.IsAlive())
            rows.Find(row => row.Object.Active && items[row.itemIndex] == item)?.SetContent(item);
    }
}
