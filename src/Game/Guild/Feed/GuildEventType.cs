namespace Game.Guild.Feed;

public static class GuildEventType
{
    public const int GUILD_CREATE = 1;
    public const int GUILD_JOIN = 2;
    public const int GUILD_LEFT = 3;
    public const int GUILD_KICK = 4;
    public const int GUILD_PROMOTE = 5;
    public const int GUILD_DEMOTE = 6;
    public const int GUILD_JOIN_RULE_CHANGE = 7;
    public const int GUILD_EDIT_ANNOUNCE = 8;
    public const int CARD_SUMMON = 9;
    public const int CARD_FIND = 10;
    public const int GUILD_DISBAND = 11;
    public const int GUILD_UNDISBAND = 12;
    public const int ITEM_FOUND = 13;
    public const int BOSS_UNLEASH = 14;
    public const int BOSS_END = 15;
    public const int GUILD_EDIT_DESCR = 16;
    public const int GUILD_CONSTRUCT_DONATE = 17;
    public const int GVG_LEAGUE_CHANGE = 18;
}
