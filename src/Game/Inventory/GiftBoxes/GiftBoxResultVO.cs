namespace Game.Inventory.GiftBoxes;

public sealed class GiftBoxResultVO : BaseVO
{
    /// <summary>The gids of the gifts that are claimed now.</summary>
    public List<int>? gifts;

    /// <summary>What was in the chest, if the first of them was one.</summary>
    public List<GiftBoxItemVO>? chest;
}
