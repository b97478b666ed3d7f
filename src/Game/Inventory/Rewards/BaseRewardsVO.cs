namespace Game.Inventory.Rewards;

/// <summary>A reply that names its rewards in one text.</summary>
public class BaseRewardsVO : BaseVO
{
    /// <summary>Item strings joined by commas.</summary>
    public string? reward;
}
