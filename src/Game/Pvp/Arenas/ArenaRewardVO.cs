namespace Game.Pvp.Arenas;

/// <summary>The reward for a number of points, or for a place between two ranks.</summary>
public sealed class ArenaRewardVO : PVPBaseVO
{
    /// <summary>The best rank that gets it.</summary>
    public int lowRank;

    /// <summary>The worst rank that gets it.</summary>
    public int highRank = -1;

    public int points;
    public string? ratingName;

    /// <summary>The player has the points.</summary>
    [NotOnWire] public bool bCollected;

    /// <summary>The player has one of the ranks.</summary>
    [NotOnWire] public bool bRankHere;

    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;
    public List<EquipmentData>? equipment;
    public string rating = "C";
    public bool fix_isSelfHere;

    /// <summary>The hint for players who still lack points; null for none.</summary>
    public string? keyMoreTip = "Arena.moreMight";

    /// <summary>Notes whether the player has one of its ranks.</summary>
    public void MarkRank(int rank) => bRankHere = lowRank <= rank && rank <= highRank;

    public void fixData()
    {
        foreach (var reward in (extra ?? []).Concat(equipment ?? []))
            reward.fixData();
    }
}
