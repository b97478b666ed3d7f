namespace Game.Inventory.GiftBoxes;

/// <summary>A chest out of the gift box, and below it what it held.</summary>
[StartupView(74, ApplicationFacade.MODULE_CHEST_GIFT)]
public sealed class ChestGiftView : Component
{
    public GiftBoxItem chest = null!;
    public ChestRewardsItem chestGiftItemPrefab = null!;
    public Table scrollParent = null!;

    public void SetContent(GiftBoxItemVO? opened, IEnumerable<GiftBoxItemVO> content)
    {
        if (opened != null)
            chest.SetContent(opened, null);
        chestGiftItemPrefab.FillList(scrollParent, content.Select(thing => thing.ToReward()));
    }

    public void OkAction() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_CHEST_GIFT_CLOSE);
}
