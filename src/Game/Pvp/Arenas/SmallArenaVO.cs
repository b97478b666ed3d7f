namespace Game.Pvp.Arenas;

/// <summary>One arena, and how the player stands in it.</summary>
public sealed class SmallArenaVO
{
    public int bigArena;
    public int childId;
    public string? name;
    public string? desc;

    /// <summary>The players of all realms meet here.</summary>
    public bool isGlobal;

    // The period, in UTC.
    public string? start;
    public string? end;

    /// <summary>Seconds until the period ends.</summary>
    public int downCount;

    public int startDownCount;

    /// <summary>One of <see cref="ArenaStatus"/>.</summary>
    public int arenaStatus;

    public int playerCount;
    public int costType;
    public int costValue;
    public List<ArenaReqVO>? limit;
    public AllRewardsVO? rewards;

    /// <summary>Below 1 without a rank.</summary>
    public int rank;

    public int points;
    public string? rating;

    /// <summary>The name of the highest tier of points reached.</summary>
    public string? rewardStatus;

    public int win;
    public int fail;
    public int streak;

    /// <summary>In per cent.</summary>
    public int streakBonus;

    /// <summary>Seconds in which the streak item still works.</summary>
    public int chainEnd;

    /// <summary>What new rivals cost, for as long as <see cref="refreshTime"/> says.</summary>
    public int refreshGems;

    /// <summary>How many seconds after <see cref="timestamp"/> that price ends; -1 for no count-down.</summary>
    public int refreshTime;

    /// <summary>When the record arrived, in Unix seconds.</summary>
    public int timestamp;

    public int battleLeftCount;

    /// <summary>Battles a day; 0 or less for any number.</summary>
    public int battleMaxCount;

    public bool isForbidden => limit?.Exists(demand => demand.locked) == true;

    public ArenaCost Fee => new(costType, costValue);

    /// <summary>Its time has run out.</summary>
    public void End() => (arenaStatus, downCount) = (ArenaStatus.Ended, 0);

    /// <summary>Notes the time and marks the tiers that the player has reached.</summary>
    public void FixData()
    {
        timestamp = (int)Utils.getUnixTime_UTC_NOW();
        rewards?.might?.ForEach(tier => tier.bCollected = points >= tier.points);
        rewards?.rank?.ForEach(tier => tier.MarkRank(rank));
    }

    public int GetCollectedNum() => rewards?.might?.Count(tier => tier.bCollected) ?? 0;

    public int GetTotalNum() => rewards?.might?.Count ?? 0;
}
