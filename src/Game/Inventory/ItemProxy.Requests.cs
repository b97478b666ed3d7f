namespace Game.Inventory;

/// <summary>What the item service is asked.</summary>
public partial class ItemProxy
{
    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool ITEM_SERVICE_POST = true;

    /// <summary>Gets every item with the player's count, without which the boot doesn't end.</summary>
    public void GetItemsManifest(string? uid, string? world) => DServerConnection.instance.Post<ItemsVO>(
        ITEM_SERVICE_POST ? "api/item/getitems.php" : RequestConsts.Gateway,
        new() { ["action"] = "ItemService.getItems", ["from"] = "0" },
        reply =>
        {
            UpdateItemList(reply.GetAllItemList() ?? []);
            SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
        },
        data =>
        {
            // The player has read why. Items come with later replies, too.
            if (data is BaseVO reply && !ServerErrorCode.EndsSession(reply.code))
                SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
            return true;
        });
}
