namespace Game.Cards;

public class ReplayCatalogRewardVO
{
}
