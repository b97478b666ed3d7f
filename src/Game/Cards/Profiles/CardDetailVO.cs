namespace Game.Cards.Profiles;

public sealed class CardDetailVO : BaseVO
{
    public DeckItemVO? detail;
}
