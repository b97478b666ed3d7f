namespace Game.Player;

public sealed class UnlockCondition
{
    /// <summary>The level that is needed.</summary>
    public int count;

    public UnlockConditionExtra? extra;
}
