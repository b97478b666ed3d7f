namespace Game.Shop.Buying;

/// <summary>Lets the player choose how many of an item to buy.</summary>
[StartupView(83, ApplicationFacade.MODULE_BUY_MULTI_ITEM, KeepsDepth = true)]
public sealed class BuyMultiItemView : Component
{
    public const int MostCount = 999;
    private const int LeastCaptionLength = 4;

    // The button's parts make room for a long caption from here.
    private static readonly Vector3 PriceBase = new(50.5f, 0, -10);
    private static readonly Vector3 CaptionBase = new(98, 0, 0);
    private static readonly Vector3 PriceGroundBase = new(259, 42, 1);

    public ItemIcon icon = null!;
    public Label name = null!;
    public Label desc = null!;
    public Label contentCount = null!;
    public Label message = null!;
    public Label purchaseLimit = null!;
    public NumberAdjustmentController picker = null!;
    public PictureButton buyButton = null!;
    public Label buyLabel = null!;
    public PriceTag total = null!;
    public Sprite priceGround = null!;
    public Advertisement advertisement = null!;

    private BuyMultiItemMessageVO? viewData;

    /// <summary>As it is sold now, for its price may change while the dialog is open.</summary>
    private ItemVO? itemData => viewData is { } request ? ItemHelper.GetItemConfig(request.itemId) : null;

    public void Open(BuyMultiItemMessageVO request, ItemVO item)
    {
        viewData = request;
        var thing = new RewardBaseVO(GDS_TYPE.T_ITEM, item.itemId, Math.Max(item.buyContent, 1));
        icon.Show(thing);
        name.Text = thing.fix_name!;
        desc.Text = thing.fix_desc!;
        contentCount.Text = CommonReward.Amount(thing.count);
        message.Text = request.showMessage ?? "";
        buyLabel.Text = DataStr.getString("confirmDialog.buy");

        picker.Min = request.minBuyCount;
        picker.Max = request.maxBuyCount == 0 ? MostCount : request.maxBuyCount;
        ApplyPurchaseLimit(item);
        picker.SetCurrent(Math.Clamp(request.defaultBuyCount, picker.Min, picker.Max));
        advertisement.TimeUpEvent -= ShowCost;
        advertisement.TimeUpEvent += ShowCost;

        MainContainer.ShowScreenMask(true, owner: this);
        SetActive(true);
    }

    public void Close()
    {
        MainContainer.ShowScreenMask(false);
        SetActive(false);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.CLOSE_BUY_MULTI_ITEM);
    }

    protected override void Created()
    {
        picker.OnValueChanged += _ => ShowCost();
        this.FollowMeans(ShowCost);
    }

    private void Buy()
    {
        // Those who hear of the closing may open the dialog anew.
        if (viewData is not { } request || itemData is not { } item)
            return;
        int count = picker.CurrentValue;
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        Close();

        if (PlayerInfoProxy.Instance?.GetResourceByItemCost(item.itemCost) < item.GetTotalPrice(count))
            PaymentProxy.TellShortOf(item.itemCost);
        else if (request.buyEvent != null)
            request.buyEvent(count);
        else
            CommonProxyProvider.ItemProxy?.BuyItems(item.itemId, count, ShopIndex.Items, request.onBuyCallbackNotify, request.BuySuccessEvent);
    }

    private void ApplyPurchaseLimit(ItemVO item)
    {
        bool isLimited = item.purchaselimit > 0;
        int left = item.purchaselimit - item.bought;
        purchaseLimit.Text = isLimited ? $"{Utils.IntToString(item.bought)} / {Utils.IntToString(item.purchaselimit)}" : "";
        if (isLimited)
            picker.Max = Math.Min(picker.Max, left);

        // The picker never goes below its least count, so it can't tell that nothing is left.
        buyButton.isEnabled = !isLimited || left >= picker.Min;
    }

    private void ShowCost()
    {
        if (itemData is not { } item)
            return;
        total.Show(item, picker.CurrentValue);
        advertisement.ShowAD(item, picker.CurrentValue);

        int length = Math.Max(LeastCaptionLength, buyLabel.Text.Length);
        total.amount.LocalPosition = PriceBase - Vector3.UnitX * length * (item.AtDiscount ? 12 : 15);
        buyLabel.LocalPosition = CaptionBase - Vector3.UnitX * length * 6;
        priceGround.LocalScale = PriceGroundBase - Vector3.UnitX * length * 12;
    }
}
