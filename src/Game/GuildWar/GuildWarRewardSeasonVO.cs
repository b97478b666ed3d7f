namespace Game.GuildWar;

/// <summary>The rewards of one league.</summary>
public sealed class GuildWarRewardSeasonVO
{
    public int id;
    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;

    /// <summary>Gives the items their names and icons: call it before they are shown.</summary>
    public void fixData()
    {
        foreach (var item in extra ?? [])
            item.fixData();
    }
}
