namespace Game.GuildWar;

/// <summary>The periods of a guild war.</summary>
public static class GvGPeriod
{
    public const int None = 0;
    public const int Enroll = 1;
    public const int Match = 2;
    public const int Prepare = 3;
    public const int PreBattle = 4;
    public const int Battle = 5;
    public const int LateBattle = 6;
    public const int Reward = 7;
}
