namespace Game.Inventory.Rewards;

/// <summary>A set of rewards.</summary>
public sealed class RewardVO
{
    public List<DeckItemVO>? card;
    public List<RewardBaseVO>? extra;

    public int CardCount => card?.Count ?? 0;
    public int ExtraCount => extra?.Count ?? 0;
    public int RewardCount => CardCount + ExtraCount;
}
