namespace Game.Cards.Catalog;

public sealed class GetCatalogRewardVO : BaseVO
{
    /// <summary>The gems that the claim gave.</summary>
    public int gems;
}
