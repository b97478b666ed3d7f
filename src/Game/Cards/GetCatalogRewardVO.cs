namespace Game.Cards;

public class GetCatalogRewardVO
{
}
