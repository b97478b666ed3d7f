namespace Game.Cards.Catalog;

public sealed class CatalogCard
{
    public int baseId;

    /// <summary>1 once the player has had the card.</summary>
    public int collect;

    /// <summary>1 once the reward for it has been claimed.</summary>
    public int reward;
}
