namespace Game.Cards.Faces;

/// <summary>The parts of a card's face as sprites of their own. Views take those that they have room for.</summary>
public sealed class CardBorderComplex : CardBorder
{
    public Sprite? sp_frame;
    public Sprite? sp_top;
    public Sprite? sp_clan;

    /// <summary>The grounds of the cost and, below, of the level.</summary>
    public Sprite? sp_cost;

    public Sprite? sp_level;
    public Sprite? sp_bottom;

    public static string Emblem(int clan) => NameOf("clan", clan, false);

    public static string Cost(int clan) => NameOf("cost", clan, false);

    public static string Level(int clan) => NameOf("level", clan, false);

    public override void UpdateBorder(DeckItemVO vo, Card.CardSizeT cardSize, bool bNoLevel)
    {
        bool isGolden = vo.borderType == Golden;
        sp_frame?.SpriteName = NameOf("frame", vo.clan, isGolden);
        sp_top?.SpriteName = NameOf("top", vo.clan, isGolden);
        sp_clan?.SpriteName = Emblem(vo.clan);
        sp_cost?.SpriteName = NameOf("cost", vo.clan, isGolden);
        sp_level?.SpriteName = NameOf("level", vo.clan, isGolden);
        sp_bottom?.SpriteName = NameOf("bottom", vo.clan, isGolden);
    }

    /// <summary>In gold the larger parts are the same for all clans.</summary>
    private static string NameOf(string part, int clan, bool isGolden)
    {
        string owner = clan switch
        {
            _ when isGolden && part is "frame" or "top" or "bottom" => "boss",
            ClanType.VALMOOR => "valmoor",
            ClanType.ZIDAR => "zidar",
            _ => "boss",
        };
        return $"card_border_{part}_{owner}{(isGolden ? "g" : "")}";
    }
}
