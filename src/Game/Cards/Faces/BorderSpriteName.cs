namespace Game.Cards.Faces;

/// <summary>The sprites of simple frames, each normal and golden.</summary>
public static class BorderSpriteName
{
    public const string normal1 = "common_icon_bg_2";
    public const string golden1 = "common_icon_bg_2g";
    public const string normal2 = "card_border_frame_valmoor";
    public const string golden2 = "card_border_frame_bossg";
    public const string normal3 = "BigCardBorder";
    public const string golden3 = "BigCardBorderg";

    /// <summary>The face over a card's art: the clan gives the colour, the stars the metal.</summary>
    public static string Face(int clan, int stars) => $"card_face_{Clan(clan)}_{Metal(stars)}";

    /// <summary>The rim around small art, in the same colour and metal.</summary>
    public static string Rim(int clan, int stars) => $"card_rim_{Clan(clan)}_{Metal(stars)}";

    private static string Clan(int clan) => clan switch { ClanType.VALMOOR => "valmoor", ClanType.ZIDAR => "zidar", _ => "boss" };

    private static string Metal(int stars) => stars switch { >= 9 => "shine", >= 7 => "gold", >= 4 => "silver", _ => "iron" };

    /// <summary>The ground behind small art.</summary>
    public static string getSpriteByBorderType1(int borderType) => borderType == 0 ? normal1 : golden1;

    /// <summary>The frame around art.</summary>
    public static string getSpriteByBorderType2(int borderType) => borderType == 0 ? normal2 : golden2;

    /// <summary>The frame around a card that fills the screen.</summary>
    public static string getSpriteByBorderType3(int borderType) => borderType == 0 ? normal3 : golden3;
}
