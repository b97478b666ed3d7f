namespace Game.Pvp.Rankings;

/// <summary>A ranking of players, of guilds or of both, as arenas, city events and the siege send it.</summary>
public sealed class ArenaRankingListVO : BaseVO
{
    private const int GuildsOnly = 1;
    private const int PlayersOnly = 2;
    private const int Both = 3;

    public int uid;
    public List<ArenaRankingVO>? top;
    public ArenaRankingVO? self;
    public List<CastleGuildRankVO>? guildRankList;

    /// <summary>The row of the player's guild.</summary>
    public CastleGuildRankVO? selfRank;

    public int specialItemCountdown;
    public int specialItemId;
    public AllRewardsVO? rewards;
    public int eventType = Both;

    /// <summary>The item whose icon stands beside the points; -1 for none.</summary>
    public int scoreId = -1;

    /// <summary>The ranking spans several realms.</summary>
    public bool isGlobal;

    /// <summary>How many places such a ranking has; -1 for any number.</summary>
    public int globalRankLimitation = -1;

    // The rows as screens list them.
    [NotOnWire] public List<ArenaRankingVO>? result;

    [NotOnWire] public List<CastleGuildRankVO>? guildresult;

    public bool hasSolo => eventType != GuildsOnly;

    public bool hasGuild => eventType != PlayersOnly;

    public override void mergeSelfData()
    {
        result = top?.ToList();
        guildresult = guildRankList?.ToList();
        FixMyGuildRank();
    }

    /// <summary>Across realms the player's own guild has the rank of its row in the list, or none.</summary>
    public void FixMyGuildRank()
    {
        if (isGlobal && selfRank is { } own)
            own.rank = guildRankList?.Find(row => row.guildItem?.id == own.guildItem?.id && row.worldId == own.worldId)?.rank ?? -1;
        guildRankList?.ForEach(row => row.guildItem?.rank = row.rank);
        selfRank?.guildItem?.rank = Math.Max(selfRank.rank, 0);
    }
}
