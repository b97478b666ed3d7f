namespace Game.Quests.CityEvents;

public sealed class CityEventRankRewardsVO : BaseVO
{
    private const int GuildsOnly = 1;
    private const int PlayersOnly = 2;

    public List<ArenaRewardVO>? rewards;
    public List<ArenaRewardVO>? rewards_guild;

    /// <summary>1 ranks guilds, 2 players, 3 both.</summary>
    public int eventType = 3;

    public bool hasSolo => eventType != GuildsOnly;

    public bool hasGuild => eventType != PlayersOnly;
}
