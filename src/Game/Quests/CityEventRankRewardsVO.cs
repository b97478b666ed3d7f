namespace Game.Quests;

public class CityEventRankRewardsVO : BaseVO
{
    private const int guild_only = 1;
    private const int solo_only = 2;

    public List<ArenaRewardVO>? rewards;
    public List<ArenaRewardVO>? rewards_guild;

    /// <summary>1 ranks guilds, 2 players, 3 both.</summary>
    public int eventType = 3;

    public bool hasSolo => eventType != guild_only;

    public bool hasGuild => eventType != solo_only;
}
