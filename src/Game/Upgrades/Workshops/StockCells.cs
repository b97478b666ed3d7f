namespace Game.Upgrades.Workshops;

public static class StockCells
{
    /// <summary>Shows an item with a count, even a count of 0.</summary>
    public static void ShowStock(this CommonReward cell, int itemId, int count)
    {
        cell.SetContentCustomly(GDS_TYPE.T_ITEM, itemId, Math.Max(count, 1), showName: true);
        cell.SetNumberLabel(CommonReward.Amount(count), count > 0 ? Color.White : Means.Lacking);
    }
}
