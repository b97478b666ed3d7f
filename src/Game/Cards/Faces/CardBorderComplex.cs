namespace Game.Cards.Faces;

/// <summary>A card's frame of several sprites in the colours of its clan.</summary>
public class CardBorderComplex : CardBorder
{
    private const string Boss = "boss";

    /// <summary>Around art alone: a rim without plates.</summary>
    public bool isBare;

    public Sprite? sp_frame;
    public Sprite? sp_top;
    public Sprite? sp_clan;
    public Sprite? sp_cost;
    public Sprite? sp_bottom;
    public Sprite? sp_level;

    public override void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel)
    {
        string clan = vo.clan switch
        {
            ClanType.VALMOOR => "valmoor",
            ClanType.ZIDAR => "zidar",
            _ => Boss,
        };
        bool isGolden = vo.borderType == Golden;
        // Golden frames look the same for all clans.
        string frameClan = isGolden ? Boss : clan;
        if (sp_frame != null)
            sp_frame.SpriteName = isBare ? BorderSpriteName.Rim(vo.clan, vo.star) : BorderSpriteName.Face(vo.clan, vo.star);
        _setSprite(sp_top, "top", frameClan, isGolden);
        _setSprite(sp_bottom, "bottom", frameClan, isGolden);
        _setSprite(sp_clan, "clan", clan, false);
        _setSprite(sp_cost, "cost", clan, isGolden);
        _setSprite(sp_level, "level", clan, isGolden);
    }

    private static void _setSprite(Sprite? sprite, string part, string clan, bool isGolden)
    {
        if (sprite != null)
            sprite.SpriteName = $"card_border_{part}_{clan}{(isGolden ? "g" : "")}";
    }
}
