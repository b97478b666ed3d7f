namespace Game.Cards.Faces;

/// <summary>A card's frame in the colour of its clan and the metal of its stars.</summary>
public class CardBorderComplex : CardBorder
{
    /// <summary>Around art alone: a rim without plates.</summary>
    public bool isBare;

    public Sprite? sp_frame;
    public Sprite? sp_clan;

    /// <summary>The ground of the level, where the frame has none.</summary>
    public Sprite? sp_level;

    /// <summary>Moves over the frames of the greatest cards.</summary>
    public ViewObject? shine;

    public override void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel)
    {
        sp_frame?.SpriteName = isBare ? BorderSpriteName.Rim(vo.clan, vo.star) : BorderSpriteName.Face(vo.clan, vo.star);
        sp_clan?.SpriteName = BorderSpriteName.Emblem(vo.clan);
        sp_level?.SpriteName = BorderSpriteName.Level(vo.clan);
        shine?.Active = vo.star >= Card.TopStar;
    }
}
