namespace Game.Cards;

public class CatalogGroup
{
}
