namespace Game.Home.Help;

/// <summary>A feature's help: a title and a number of pages, some with a picture.</summary>
public sealed partial class HelpPages
{
    public string? TitleKey;

    /// <summary>A page's text key is this, a dot and the page's number from 1 on.</summary>
    public string? ContentPreKey;

    /// <summary>A page's picture is this and the page's number.</summary>
    public string? PicPreKey;

    public int TotalPages;

    /// <summary>The first page to show, from 0 on.</summary>
    public int CurrentPage;

    /// <summary>"1" for each page that has a picture; null when none has.</summary>
    public string[]? PicArr;

    /// <summary>Titles of their own for pages, by the key of the page's text.</summary>
    public Dictionary<string, string> desc2TitleKey = [];

    public HELP_TYPE Type;

    public enum HELP_TYPE
    {
        NONE = 0,
        BOSS_TOWER = 1,
        GVG_BASE = 2,
        GVG_BATTLE = 3,
        GVG_CLASS = 4,
        TOURNAMENT = 5,
        EQUIPMENT = 6,
        WHEEL_WAR = 7,
        FESTIVAL = 8,
        GAMBLING_SHOP = 9,
        SECRET_AREA = 10,
        ZODIAC = 11,
        DRAGON_NEST = 12,
        MAGICBOAT = 13,
        CardPrayer = 14,
        ARENA_3V3 = 15,
        WORLDBOSS = 16,
        MAZE = 17,
        DONATE_CARD = 18,
        CARDS_BINGO = 19,
        SNOW_FIGHT = 20,
        RandomArena = 21,
        ALCHEMYMEDIATOR = 22,
        MAGICFORESTMEDIATOR = 23,
    }
}
