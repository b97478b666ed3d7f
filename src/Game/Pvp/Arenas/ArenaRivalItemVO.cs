namespace Game.Pvp.Arenas;

/// <summary>A rival in an arena or a league.</summary>
public sealed class ArenaRivalItemVO
{
    public string? uid;
    public int serverId;
    public string? name;

    /// <summary>The id of the leader card.</summary>
    public string? leader;

    public bool isFoil;

    /// <summary>1 easy, 2 normal, 3 hard.</summary>
    public int difficulty;

    /// <summary>The might that a victory brings.</summary>
    public int winPoint;

    /// <summary>0 not fought yet, 1 won, 2 lost.</summary>
    public int status;

    /// <summary>1 arena tickets, 2 gold, 3 gems, 4 free; any other number is an item.</summary>
    public int costType;

    public int costValue;

    // For the rows of leagues.
    public int rank;
    public string? deckRank;
    public List<string>? defDeckRanks;

    /// <summary>No battle is left for today.</summary>
    public bool useUpBattleTimes;
}
