namespace Game.Cards;

public class GetCatalogVO
{
}
