namespace Game.Inventory.Vaults;

/// <summary>Things for the player to look over, and what happens when they agree.</summary>
public class TotalListVO(BaseItemVO[] items, Action? callback)
{
    public BaseItemVO[] items = items;
    public Action? callback = callback;
}
