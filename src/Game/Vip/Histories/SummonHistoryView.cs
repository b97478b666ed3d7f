namespace Game.Vip.Histories;

/// <summary>A pop-up that lists past summons.</summary>
public abstract class SummonHistoryView<TRow, TEntry> : Component
    where TRow : SummonHistoryRow<TEntry>
    where TEntry : GachaEventVO
{
    public TRow eventItemPrefab = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public Label noRecent = null!;

    private readonly List<TRow> eventList = [];

    public void Show(List<TEntry>? entries)
    {
        SetActive(true);
        eventList.ForEach(row => row.Object.DestroyNow());
        eventList.Clear();
        foreach (var entry in entries ?? [])
        {
            eventList.Add(eventItemPrefab.Copy(table.Object));
            eventList[^1].SetContent(entry);
        }

        noRecent.SetActive(eventList.Count == 0);
        table.Reposition();
        dragPanel.ResetPosition();
    }

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    protected void Close() => SetActive(false);
}
