namespace Game.Asleep.Screens;

/// <summary>The kinds of notices.</summary>
public static class NotificationTypeVO
{
    public const int NEW_USER = 1;
    public const int GUILD_REQUEST_JOIN = 2;
    public const int GUILD_REQUEST_DENIED = 3;
    public const int GUILD_INVITE = 4;
    public const int GUILD_BOSS_START = 5;
    public const int GUILD_BOSS_END = 6;
    public const int GUILD_NEW_LEADER = 7;
    public const int GUILD_LEADER_CHANGE = 8;
    public const int GUILD_PROMOTED = 9;
    public const int GUILD_DEMOTED = 10;
    public const int GUILD_DISBAND_START = 11;
    public const int GUILD_DISBAND_CANCEL = 12;
    public const int GUILD_DISBANDED = 13;
    public const int GUILD_FOUNEDED = 14;
    public const int GUILD_JOIN = 15;
    public const int GUILD_LEAVE = 16;
    public const int GUILD_KICK = 17;
    public const int CARD_AUTO_SOLD = 18;
}
