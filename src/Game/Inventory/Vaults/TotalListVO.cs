namespace Game.Inventory.Vaults;

/// <summary>Things for the player to look over, and what happens when they agree.</summary>
public sealed class TotalListVO(BaseItemVO[] items, string hint, Action? callback)
{
    public BaseItemVO[] items = items;

    /// <summary>What the player should know before they agree.</summary>
    public string hint = hint;

    public Action? callback = callback;
}
