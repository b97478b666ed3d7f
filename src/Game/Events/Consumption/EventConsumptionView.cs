namespace Game.Events.Consumption;

/// <summary>How much the player has spent in an event that rewards spending, and what can be claimed for it.</summary>
public sealed class EventConsumptionView : Component
{
    public Slider progress = null!;
    public Label progressLabel = null!;
    public ScrollPanel dragPanel = null!;
    public Grid grid = null!;
    public EventConsumptionItem itemPrefab = null!;

    private readonly List<EventConsumptionItem> items = [];

    public void SetContent(EventConsumptionInfo info)
    {
        progress.Value = info.tarConsumption > 0 ? (float)info.curConsumption / info.tarConsumption : 0;
        progressLabel.Text = $"{Utils.IntToString(info.curConsumption)}/{Utils.IntToString(info.tarConsumption)}";
        var tiers = info.consumptionItems ?? [];
        while (items.Count < tiers.Count)
            items.Add(itemPrefab.Copy(grid.Object));
        for (int i = 0; i < items.Count; i++)
        {
            items[i].SetActive(i < tiers.Count);
            if (i < tiers.Count)
                items[i].SetContent(tiers[i]);
        }

        grid.Reposition();
        dragPanel.ResetPosition();
    }

    /// <summary>Marks a reward that was claimed elsewhere as claimed.</summary>
    public void OnClaimed(int id) => items.FindAll(item => item.Object.Active && item.Data?.id == id).ForEach(item => item.MarkAsClaimed());
}
