namespace Game.Cards.Faces;

/// <summary>The sprites around and behind a card's art. They are plain or golden, and the same for all clans.</summary>
public static class BorderSpriteName
{
    /// <summary>The ground of an empty slot, too.</summary>
    public const string normal1 = "common_icon_bg_2";

    private const string golden1 = "common_icon_bg_2g";
    private const string normal2 = "card_border_frame_valmoor";
    private const string golden2 = "card_border_frame_bossg";
    private const string normal3 = "BigCardBorder";
    private const string golden3 = "BigCardBorderg";

    /// <summary>The ground behind small art.</summary>
    public static string getSpriteByBorderType1(int borderType) => borderType == 0 ? normal1 : golden1;

    /// <summary>The frame of a card's art.</summary>
    public static string getSpriteByBorderType2(int borderType) => borderType == 0 ? normal2 : golden2;

    /// <summary>The frame of art at its full size.</summary>
    public static string getSpriteByBorderType3(int borderType) => borderType == 0 ? normal3 : golden3;
}
