namespace Game.Vip.Histories;

public sealed class GachaEventItem : SummonHistoryRow<GachaEventVO>
{
    public Label labelItem = null!;

    protected override void Describe(GachaEventVO entry, string cardName) =>
        labelItem.Text = DataStr.getString("common.recentgacha.summon", " ", cardName);
}
