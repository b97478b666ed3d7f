namespace Game.Cards;

public class CatalogCard
{
}
