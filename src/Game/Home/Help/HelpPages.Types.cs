using System.Globalization;

namespace Game.Home.Help;

// Which texts and pictures the help of each feature has.
public partial class HelpPages
{
    /// <summary>The pages of a feature; none for an unknown type.</summary>
    public static HelpPages CreateHelpByType(int type)
    {
        var data = GDSProxy.Instance.gdsVO;
        ReadPageIndexes(data);
        return (HELP_TYPE)type switch
        {
            HELP_TYPE.BOSS_TOWER => WithPictures("bossTower.rules.title", "bossTower.rules.desc", "bossTower_rules_", data?.towerMapHelpInfo),
            HELP_TYPE.GVG_BASE or HELP_TYPE.GVG_BATTLE or HELP_TYPE.GVG_CLASS => OfGuildWar(),
            HELP_TYPE.TOURNAMENT => WithPictures("ga.rules.general.title", "ga.rules", "ga_rules_", data?.gaHelpInfo),
            HELP_TYPE.EQUIPMENT => Of("eq.help.title", "eq.help.desc"),
            HELP_TYPE.WHEEL_WAR => Of("ga.wheelwar.help.title", "ga.wheelwar.help.dec"),
            HELP_TYPE.FESTIVAL => Of("festival.help.title", FestivalKey()),
            HELP_TYPE.GAMBLING_SHOP => Of("gamblingshop.title", "gamblingshop.help"),
            HELP_TYPE.SECRET_AREA => Of("SecretArea.window.01", "SecretArea.window.10"),
            HELP_TYPE.ZODIAC => Of("constellation.window.01", "constellation.window.help"),
            HELP_TYPE.DRAGON_NEST => Of("dragonnest.window.01", "dragonnest.window.help"),
            HELP_TYPE.MAGICBOAT => Of(LocalizationKey.MAGICBOAT_TITLE, "MagicShip.help"),
            HELP_TYPE.CardPrayer => Of("festival.button.help", "pray.help.help"),
            HELP_TYPE.ARENA_3V3 => Of("teamLeague.title", "teamLeague.rule.description", pages: 2),
            HELP_TYPE.WORLDBOSS => Of("worldBoss.title.worldBoss", "worldBoss.Information.help"),
            HELP_TYPE.MAZE => Of("destiny.Information.name", "destiny.Information.help"),
            HELP_TYPE.DONATE_CARD => Of("bossTower.map.rules", "cardDonate.rule"),
            HELP_TYPE.CARDS_BINGO => Of("bossTower.map.rules", "cardBingo.rule"),
            HELP_TYPE.SNOW_FIGHT => Of("snowfight.map.name", "snowfight.hint.rule"),
            HELP_TYPE.RandomArena => Of("RandomArena.Title.1", "RandomArena.Rules.1"),
            HELP_TYPE.ALCHEMYMEDIATOR => Of("magic_hut.title.01", "magic_hut.rule.01"),
            HELP_TYPE.MAGICFORESTMEDIATOR => Of("enchanted_forest.title.00", "enchanted_forest.description.28"),
            _ => Of("", "", pages: 0),
        };
    }

    private static HelpPages Of(string title, string content, int pages = 1) =>
        new() { TitleKey = title, ContentPreKey = content, PicPreKey = "", TotalPages = pages };

    private static HelpPages WithPictures(string title, string content, string pictures, string? flags)
    {
        string[] hasPicture = (flags ?? "").Split(',');
        var help = Of(title, content, hasPicture.Length);
        help.PicPreKey = pictures;
        help.PicArr = hasPicture;
        return help;
    }

    /// <summary>Base, battle and classes share their pages; each page has a title of its own.</summary>
    private static HelpPages OfGuildWar()
    {
        var help = Of("gvg2.title.desc.", "gvg2.help.desc", pages: 3);
        help.PicPreKey = "gvg_help_";
        for (int page = 1; page <= help.TotalPages; page++)
            help.desc2TitleKey[$"{help.ContentPreKey}.{page}"] = $"{help.TitleKey}{page}";
        return help;
    }

    private static string FestivalKey() =>
        ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.festival_info is { } festival ? $"festival.help.desc{festival.id}" : "";

    private static void ReadPageIndexes(GDSVO? data)
    {
        if (data is { HelpPageIndexs: null or { Count: 0 }, HelpPageIndexsStr: { Length: > 0 } indexes })
            data.HelpPageIndexs = [.. indexes.Split('_').Select(index => int.Parse(index, CultureInfo.InvariantCulture)).Order()];
    }
}
