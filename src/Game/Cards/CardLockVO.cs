namespace Game.Cards;

public class CardLockVO
{
}
