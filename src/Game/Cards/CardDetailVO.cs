namespace Game.Cards;

public class CardDetailVO
{
}
