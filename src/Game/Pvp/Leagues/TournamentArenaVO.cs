namespace Game.Pvp.Leagues;

/// <summary>One league as the player sees it.</summary>
public class TournamentArenaVO : BaseVO
{
    public string? id;
    public string? name;
    public long remainTime;
    public int leagueType;

    /// <summary>1 in a wheel war.</summary>
    public int roundsAtk;

    public List<TournamentLeagueRequirement>? requires;
    public TournamentRewards? rewards;

    /// <summary>The item that battles cost; below 1 for none.</summary>
    public int ticketId;

    public bool isInLeague;
    public int rank;
    public int win;
    public int streak;
    public List<ArenaRivalItemVO>? rivals;
    public RefreshData? refreshData;

    // The enrolled party.
    public long HP;
    public long ATK;
    public string? deckRank;
    public List<string>? atkDeckRanks;
    public ComboItemVO[]? combos;
    public bool canUpdate;

    public int battleLeftCount;
    public int battleMaxCount;

    /// <summary>Seconds until the next battle may be fought.</summary>
    public long recoverRemain;

    // In gems: the day's battles anew, and the end of the wait.
    public int resetCountCost;
    public int resetTimeCost;

    public bool Is3V3 => id == TournamentType.TEAMS;
}
