namespace Game.Battle.Records;

/// <summary>Dragons beaten in a row.</summary>
public sealed class DragonChallengeInfo
{
    /// <summary>In the best run.</summary>
    public int highCnt;

    /// <summary>In this run.</summary>
    public int vsCnt;
}
