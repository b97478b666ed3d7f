namespace Game.Guild;

public static class GuildJoinType
{
    public const int ANYONE = 1;
    public const int CONFIRM = 2;
    public const int INVITE = 3;
}
