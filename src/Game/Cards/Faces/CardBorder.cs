namespace Game.Cards.Faces;

/// <summary>A card's frame in one picture.</summary>
public class CardBorder : Component
{
    protected const int Golden = 1;

    public Picture? ut_border;

    public virtual void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel) =>
        TextureHelper.SetTexture(ut_border, TextureManager.Instance.GetCardBorder_195(vo.clan, vo.borderType == Golden, bNoLevel));
}
