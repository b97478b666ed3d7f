namespace Game.Cards;

public class CardVO
{
}
