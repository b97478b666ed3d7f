namespace Game.Cards.Catalog;

/// <summary>The catalog, in its order. Answers "CardService.getCardHandbook".</summary>
public sealed class GetCatalogVO : BaseVO
{
    public int cardGem;
    public int groupGem;
    public Dictionary<string, DeckItemVO>? allCardsConfig;
    public List<CatalogCard>? cards;
    public List<CatalogGroup>? groups;
}
