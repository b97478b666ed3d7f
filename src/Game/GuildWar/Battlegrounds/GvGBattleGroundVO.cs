namespace Game.GuildWar.Battlegrounds;

/// <summary>The battleground. Lists hold the player's guild first, then its enemy.</summary>
public sealed class GvGBattleGroundVO : BaseVO
{
    public bool IsReportReady;

    /// <summary>Seconds.</summary>
    public float TimeLeft;

    public List<string>? GuildsName;
    public List<int>? GuildsLV;
    public List<int>? GuildsScore;
    public List<GvGBattleGroundBattleBuildingsInfo>? GuildsBuildings;

    /// <summary>The player's class in this battle.</summary>
    public int ClassId;

    public float CurActionPoint;
    public float MaxActionPoint;

    // Life points.
    public float CurLP;
    public float MaxLP;

    // Health packs.
    public int CurBloodBottleNum;
    public int MaxBloodBottleNum;
    public int RecoverBloodBottleSpeed;
    public int RecoverBloodBottle;

    public List<CrestSetting>? crest;
    public int heathPackLimit;

    /// <summary>Index of the building where the player stands.</summary>
    public int playerIndex;

    /// <summary>Seconds; below 1 counts as 120.</summary>
    public int RefreshInterval = 120;
}
