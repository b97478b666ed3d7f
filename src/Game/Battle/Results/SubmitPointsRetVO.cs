namespace Game.Battle.Results;

/// <summary>What the hits of the dot game are worth.</summary>
public sealed class SubmitPointsRetVO : BaseVO
{
    public int scoreItemId;
    public int scoreItemCount;

    /// <summary>The card skills of the battle; each offered a dot.</summary>
    public int skillTotalCount;
}
