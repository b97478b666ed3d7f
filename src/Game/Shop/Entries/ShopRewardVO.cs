namespace Game.Shop.Entries;

/// <summary>What an exchange gives: the first of extra, card and equipment that is there.</summary>
public sealed class ShopRewardVO
{
    /// <summary>How many each purchase gives.</summary>
    public int count;

    public DeckItemVO? card;
    public RewardItemVO? extra;
    public EquipmentData? equip;
}
