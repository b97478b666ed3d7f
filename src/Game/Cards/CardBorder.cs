namespace Game.Cards;

/// <summary>A card's frame in one picture.</summary>
public partial class CardBorder : Component
{
    public Picture? ut_border;

    public virtual void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel) { }
}
