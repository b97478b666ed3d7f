namespace Game.Inventory;

/// <summary>The ways to the player's things. Each place opens with its data.</summary>
[Destinations]
internal static class InventoryDestinations
{
    [GoTo(ApplicationFacade.MODULE_GLOBAL_INVENTORY)]
    private static void OpenVault() => CommonProxyProvider.ItemProxy?.OpenInventory(InventoryChoice.CardVault);

    [GoTo(ApplicationFacade.MODULE_INVENTORY)]
    private static void OpenBackpack() => CommonProxyProvider.ItemProxy?.OpenInventory(InventoryChoice.Backpack);

    [GoTo(ApplicationFacade.MODULE_GIFT_BOX)]
    private static void OpenGiftBox() => ProxyManager.GetProxy<GiftBoxProxy>()?.GetGiftBox();
}
