namespace Game.Asleep.Screens;

/// <summary>An item beside the player's count of it.</summary>
public sealed class ShopItemVO
{
    public ItemVO? itemManifest;
    public UserItem? userItem;
}
