namespace Game.Guild.Members;

/// <summary>What the members can be ranked by. Points are exploits in the war.</summary>
public static class GuildMembersRankType
{
    public const int LEVEL = 0;
    public const int MIGHT_LIFE = 1;
    public const int MIGHT_WEEKLY = 2;
    public const int DONATE_LIFE = 3;
    public const int DONATE_WEEKLY = 4;
    public const int POINTS_LIFE = 5;
    public const int POINTS_WEEKLY = 6;
}
