namespace Game.Guild;

/// <summary>The lower, the higher in rank.</summary>
public static class GuildMemberType
{
    public const int LEADER = 1;
    public const int OFFICER = 2;
    public const int MEMBER = 3;
}
