namespace Game.Cards.Faces;

/// <summary>The sprites around and behind a card's art. The clan gives a frame its colour, the stars its metal.</summary>
public static class BorderSpriteName
{
    /// <summary>The ground of an empty slot.</summary>
    public const string normal1 = "common_icon_bg_2";

    private const string golden1 = "common_icon_bg_2g";

    /// <summary>The frame of a whole card, with plates for name and values.</summary>
    public static string Face(int clan, int stars) => $"card_face_{Of(clan)}_{Metal(stars)}";

    /// <summary>The frame of art alone.</summary>
    public static string Rim(int clan, int stars) => $"card_rim_{Of(clan)}_{Metal(stars)}";

    /// <summary>Around a boss, who is no card that players can own.</summary>
    public const string BossRim = "card_rim_boss_silver";

    public static string Rim(GDS_CardVO card) => Rim(card.Clan, card.Star);

    public static string Emblem(int clan) => "card_border_clan_" + Of(clan);

    /// <summary>The ground of a card's level.</summary>
    public static string Level(int clan) => "card_border_level_" + Of(clan);

    /// <summary>The ground behind small art: golden for cards that have come as far as they can.</summary>
    public static string getSpriteByBorderType1(int borderType) => borderType == 0 ? normal1 : golden1;

    /// <summary>The frame of a card's art, the same for all clans.</summary>
    public static string getSpriteByBorderType2(int borderType) => borderType == 0 ? "card_border_frame_valmoor" : "card_border_frame_bossg";

    private static string Of(int clan) => clan switch { ClanType.VALMOOR => "valmoor", ClanType.ZIDAR => "zidar", _ => "boss" };

    private static string Metal(int stars) => stars switch { >= 9 => "shine", >= 7 => "gold", >= 4 => "silver", _ => "iron" };
}
