namespace Game.Upgrades.Decompose;

/// <summary>What decomposing or extracting a card gave.</summary>
public sealed class DecomposeCardResultVO : BaseVO
{
    /// <summary>Seconds until a card can be extracted again.</summary>
    public int countdown;

    public DecomposeTimes? sacrifice;
    public int leftTimes;
    public int refreshCountDown;
    public List<RewardBaseVO>? rewards;
}
