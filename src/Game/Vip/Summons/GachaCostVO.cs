namespace Game.Vip.Summons;

/// <summary>One way to pay a summon.</summary>
public sealed class GachaCostVO
{
    /// <summary>"gems", "friendpoint", or "item:" and an item's id.</summary>
    public string? costType;

    public string? costCount;
}
