namespace Game.App.Container;

/// <summary>Most screens ask for one of a few usual backgrounds. This table gives each of them the room that it is played in.</summary>
internal static class Rooms
{
    public const string Usual = "Bg/bg_deck";

    private static readonly HashSet<string> Shared = new(StringComparer.OrdinalIgnoreCase) { Usual, "Bg/bg_boss", "bg_battle" };

    private static readonly Dictionary<string, string> ByModule = new()
    {
        // Among books: what is read, written or looked up.
        [ApplicationFacade.MODULE_ZENFOLD_ID] = "Bg/bg_library",
        [ApplicationFacade.MODULE_CATALOG] = "Bg/bg_library",
        [ApplicationFacade.MODULE_CATALOG_GROUP] = "Bg/bg_library",
        [ApplicationFacade.MODULE_SETTING] = "Bg/bg_library",
        [ApplicationFacade.MODULE_SETTING_LANG] = "Bg/bg_library",
        [ApplicationFacade.MODULE_HELP] = "Bg/bg_library",
        [ApplicationFacade.MODULE_CLASS_VIEW] = "Bg/bg_library",
        [ApplicationFacade.MODULE_INBOX] = "Bg/bg_library",
        [ApplicationFacade.MODULE_FRIEND_REWARDS] = "Bg/bg_library",

        // Among treasures: what the player owns, has reached or is given.
        [ApplicationFacade.MODULE_INVENTORY] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_GLOBAL_INVENTORY] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_EQUIPMENT] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_DAILY_REWARD] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_LOGIN_REWARD] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_SUBSCRIPTION_REWARD] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_POINT_DISPATCH] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_PLAYER_INFO] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_ACHIEVEMENT] = "Bg/bg_treasury",
        [ApplicationFacade.MODULE_GENERAL_LEADERBOARD] = "Bg/bg_treasury",

        // Workshops.
        [ApplicationFacade.MODULE_EVOLVE_HOME] = "Bg/bg_forge",
        // The hearth is part of this screen, whose first card lies on the anvil.
        [ApplicationFacade.MODULE_CARD_ENHANCE] = "Bg/bg_forge_room",
        [ApplicationFacade.MODULE_CARD_MERGE_RESULT] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_EVOLVE_EVOLVE] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_EVOLVE_RESULT] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_EVOLVE_SELL] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_EVOLVE_SELL_CARD] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_CARD_FOIL] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_FOIL_RESULT] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_CARD_EMBED] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_EMBED_RESULT] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_CARD_DECOMPOSE] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_MAGICBOAT] = "Bg/bg_forge",
        [ApplicationFacade.MODULE_PRAYER] = "Bg/bg_chapel",

        // Summons and VIP.
        [ApplicationFacade.MODULE_GACHA] = "Bg/bg_gacha",
        [ApplicationFacade.MODULE_GACHA_SUMMARY] = "Bg/bg_gacha",
        [ApplicationFacade.MODULE_TARGET_GACHA] = "Bg/bg_gacha",
        [ApplicationFacade.MODULE_VIP] = "vip_MainBg",
        [ApplicationFacade.MODULE_VIP_PRIVILEGE] = "vip_MainBg",
        [ApplicationFacade.MODULE_VIP_SUMMON_DIAL] = "vip_MainBg",

        // Trade.
        [ApplicationFacade.MODULE_SHOP] = "Bg/bg_market",
        [ApplicationFacade.MODULE_AUCTION] = "Bg/bg_market",
        [ApplicationFacade.MODULE_BEGINNER_OFFER] = "Bg/bg_market",
        [DonateCardsMediator.NAME] = "Bg/bg_donation",

        // Parties, guilds and fights.
        [ApplicationFacade.MODULE_DECK_MANAGER] = "Bg/bg_tent",
        [ApplicationFacade.MODULE_NEW_DECK_EDITOR] = "Bg/bg_tent",
        [ApplicationFacade.MODULE_GUILD_MAIN] = "Bg/bg_guild",
        [ApplicationFacade.MODULE_GUILD_EDIT_CREST] = "Bg/bg_guild",
        [ApplicationFacade.MODULE_GUILD_BOSS_RESULT] = "Bg/bg_boss",
        [ApplicationFacade.MODULE_DRAGON_NEST_RESULT] = "Bg/bg_boss",
        [ApplicationFacade.MODULE_WORLD_BOSS] = "Bg/bg_world_boss",
        // Bosses are met where they are fought.
        [ApplicationFacade.MODULE_BOSS_LIST] = "Bg/bg_boss",
        [ApplicationFacade.MODULE_PVE_RESULT] = "Bg/bg_boss",
        [ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT] = "Bg/bg_battle",
        [PlayerBattleMediator.NAME] = "Bg/bg_pvp",
        [ApplicationFacade.MODULE_PVP_RESULT] = "Bg/bg_pvp",
        [ApplicationFacade.TOURNAMENT_3V3] = "Bg/bg_pvp",

        // In town.
        [ApplicationFacade.MODULE_SERVER_MIGRATION] = "Bg/bg_city",
        [ApplicationFacade.MODULE_CITY_EVENT_SWEEP] = "Bg/bg_city",
    };

    /// <summary>What is shown when a module asks for a background: a path is built in, a bare name is downloaded.</summary>
    public static string Choose(string asked, string module) =>
        Shared.Contains(asked) && ByModule.TryGetValue(module, out string? room) ? room : asked;
}
