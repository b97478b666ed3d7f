namespace Game.Inventory.GiftBoxes;

/// <summary>The gifts that wait for the player.</summary>
public sealed class GiftBoxVO : BaseVO
{
    public List<GiftBoxItemVO>? gifts;
    public int maxGift;

    /// <summary>A date and, after a blank, a time.</summary>
    public string? deadline;
}
