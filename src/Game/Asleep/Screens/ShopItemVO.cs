namespace Game.Asleep.Screens;

/// <summary>An item beside the player's count of it.</summary>
public class ShopItemVO
{
    public ItemVO? itemManifest;
    public UserItem? userItem;
}
