namespace Game.Cards;

public class DeckItemVO
{
}
