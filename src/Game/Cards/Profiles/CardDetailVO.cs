namespace Game.Cards.Profiles;

public class CardDetailVO : BaseVO
{
    public DeckItemVO? detail;
}
