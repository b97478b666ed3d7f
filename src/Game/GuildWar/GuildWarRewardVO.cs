namespace Game.GuildWar;

/// <summary>The rewards of all leagues.</summary>
public sealed class GuildWarRewardVO : BaseVO
{
    /// <summary>The guild's current league.</summary>
    public int id;

    public List<GuildWarRewardSeasonVO>? rewards;
}
