namespace Game.Cards.Catalog;

/// <summary>Asks for the reward of a card or a group.</summary>
public sealed class ReplayCatalogRewardVO : BaseVO
{
    public List<string>? rewardId;
}
