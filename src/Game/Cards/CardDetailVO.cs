namespace Game.Cards;

public class CardDetailVO : BaseVO
{
    public DeckItemVO? detail;
}
