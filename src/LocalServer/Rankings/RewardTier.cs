namespace LocalServer.Rankings;

/// <summary>What the ranks from one to another get when a board's edition ends.</summary>
public sealed record RewardTier(int From, int To, Goods[] Rewards)
{
    public bool Holds(int rank) => rank >= From && rank <= To;

    /// <summary>The tier as the client's reward rows read it.</summary>
    public JsonObject ToJson(World.World world)
    {
        var tier = RewardRecord.Set(world, Rewards);
        tier["lowRank"] = From;
        tier["highRank"] = To;
        return tier;
    }
}
