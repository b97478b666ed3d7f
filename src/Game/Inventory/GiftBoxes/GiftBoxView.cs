namespace Game.Inventory.GiftBoxes;

/// <summary>The gifts in a list. A claimed one stays there, greyed, until the list comes anew.</summary>
[StartupView(47, ApplicationFacade.MODULE_GIFT_BOX)]
public sealed class GiftBoxView : Component
{
    public GiftBoxItem itemPrefab = null!;
    public Table itemTable = null!;
    public ScrollPanel iDragPanel = null!;
    public Label goldCount = null!;
    public Label fpCount = null!;
    public Label giftsCount = null!;
    public Label deadlineLabel = null!;
    public ViewObject emptyHint = null!;

    private readonly Dictionary<int, GiftBoxItem> buttonState = [];
    private int maxGiftsCount;

    public void SetContent(GiftBoxVO box, Action<GiftBoxItemVO> onClaim)
    {
        buttonState.Clear();
        itemTable.Object.DestroyChildren();
        foreach (var gift in box.gifts ?? [])
        {
            buttonState[gift.giftGid] = Utils.AddChild(itemTable.Object, itemPrefab);
            buttonState[gift.giftGid].SetContent(gift, onClaim);
        }

        itemTable.Reposition();
        iDragPanel.ResetPosition();
        emptyHint.Active = buttonState.Count == 0;
        deadlineLabel.Text = DataStr.getString("treasury.desc", $"[ff0000]{box.deadline?.Split(' ')[0]}[-]");
        maxGiftsCount = box.maxGift;
        CountGifts();
    }

    public void SetResult(GiftBoxResultVO result)
    {
        foreach (int gid in result.gifts ?? [])
            buttonState.GetValueOrDefault(gid)?.SetDisable();
        if (result.chest is { Count: > 0 })
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_CHEST_GIFT, result);
        CountGifts();
    }

    public bool IsAllResultClaimed() => buttonState.Values.All(row => row.IsClaimed);

    public GiftBoxItemVO? FindGift(int giftGid) => buttonState.GetValueOrDefault(giftGid)?.itemData;

    protected override void Created()
    {
        goldCount.Counts("gold");
        fpCount.Counts("friendpoint");
    }

    private void OnClick1() => ConfirmationExtension.Tell("chrome.gold.confirmation");

    private void OnClick2() => ConfirmationExtension.Tell("chrome.charm.confirmation");

    private void OnClick3() => ConfirmationExtension.Tell("chrome.inventorySpace.confirmation");

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void CountGifts() =>
        giftsCount.Text = $"{Utils.IntToString(buttonState.Values.Count(row => !row.IsClaimed))}/{Utils.IntToString(maxGiftsCount)}";
}
