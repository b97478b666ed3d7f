namespace Game.Cards;

public class GetCatalogRewardVO : BaseVO
{
    /// <summary>The gems that the claim gave.</summary>
    public int gems;
}
