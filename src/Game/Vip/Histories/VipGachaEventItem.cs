namespace Game.Vip.Histories;

public sealed class VipGachaEventItem : SummonHistoryRow<VipGachaEventVO>
{
    public Label labelSummon = null!;
    public Label labelItem = null!;
    public ItemIcon prize = null!;

    protected override void Describe(VipGachaEventVO entry, string cardName)
    {
        labelSummon.Text = DataStr.getString("vip.snHistory.text.card", cardName);
        prize.ShowItem(entry.itemId);
        labelItem.Text = DataStr.getString("vip.snHistory.text.item", entry.itemCount, Names.OfItem(entry.itemId));
    }
}
