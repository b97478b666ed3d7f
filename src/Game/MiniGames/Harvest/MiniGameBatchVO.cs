namespace Game.MiniGames.Harvest;

/// <summary>The price in gems and the size of a batch of draws.</summary>
public sealed class MiniGameBatchVO
{
    public int cost;
    public int times;
}
