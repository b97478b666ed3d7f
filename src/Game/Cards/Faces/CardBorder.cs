namespace Game.Cards.Faces;

/// <summary>A card's whole face in one picture: the frame, and the grounds of name and values in the clan's colour.</summary>
public class CardBorder : Component
{
    protected const int Golden = 1;

    public Picture? ut_border;

    /// <summary>Moves over the frames of the greatest cards.</summary>
    public ViewObject? shine;

    public virtual void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel)
    {
        ut_border?.Texture = TextureManager.Instance.GetCardBorder_195(vo.clan, vo.borderType == Golden, bNoLevel);
        shine?.Active = vo.star >= Card.TopStar;
    }
}
