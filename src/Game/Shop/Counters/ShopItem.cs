namespace Game.Shop.Counters;

/// <summary>A row of the shop: an item, how many to buy, and what they cost.</summary>
public class ShopItem : Component
{
    public const int SHOP_ITEM_MIN = 1;
    public const int SHOP_ITEM_MAX = 99;

    private const float IconGap = 18;

    public CommonReward cell = null!;
    public Label lb_name = null!;
    public Label lb_desc = null!;
    public ViewObject ownLine = null!;
    public Label lb_own = null!;

    /// <summary>Beside the amount, where that is of what is paid with.</summary>
    public ItemIcon ownCurrency = null!;

    public Label lab_purchaselimit = null!;
    public PriceTag price = null!;
    public Advertisement go_ad = null!;
    public NumberAdjustmentController numberAdjustment = null!;
    public PictureButton buyButton = null!;

    public ShopVO? shopVO { get; private set; }

    public bool ShowOwnNumber { get; set; } = true;

    public void SetContent(ShopVO? entry)
    {
        shopVO = entry;
        numberAdjustment.Thing = (entry?.shopIndex, entry?.GetItemId());
        RefreshContent();
        numberAdjustment.ResetValue();
    }

    public void RefreshContent()
    {
        // Replies replace the records of items whose count has changed.
        if (shopVO is ItemVO listed)
            shopVO = CommonProxyProvider.ItemProxy?.FindItem(listed.itemId) ?? listed;
        if (shopVO is not { } entry)
            return;

        ShowGoods(entry);
        ownLine.Active = ShowOwnNumber;
        ownCurrency.LocalPosition = ownCurrency.LocalPosition with { X = lb_own.PixelSize.X + IconGap };
        bool isLimited = entry.purchaselimit > 0;
        int left = isLimited ? Math.Max(entry.purchaselimit - entry.bought, 0) : SHOP_ITEM_MAX;
        lab_purchaselimit.SetActive(isLimited);
        lab_purchaselimit.Text = entry.TellLeft();
        buyButton.isEnabled = left > 0 && CanPay(1);
        numberAdjustment.Max = Math.Clamp(left, SHOP_ITEM_MIN, SHOP_ITEM_MAX);
        numberAdjustment.SetCurrent(Math.Clamp(numberAdjustment.CurrentValue, SHOP_ITEM_MIN, numberAdjustment.Max));
    }

    protected static string OwnedText(bool forGuild, int count) =>
        $"{DataStr.getString(forGuild ? "item.yourGuildHave" : "item.youInventoryHave")} [ff8800]{Utils.IntToString(count)}[-]";

    protected override void Created()
    {
        this.FollowMeans(RefreshContent);
        cell.ota_icon?.pool = AssetPoolId.SHOP;
        numberAdjustment.Min = SHOP_ITEM_MIN;
        numberAdjustment.OnValueChanged += _ => UpdateCost();
        numberAdjustment.OnValueChangedCheck = CanPay;
        numberAdjustment.ValueIsNotLegalCallBack = _ => ConfirmationExtension.Tell("error.10335");
    }

    /// <summary>An item may always be tried: whoever is short of gems is led to the gem shop.</summary>
    protected virtual bool CanPay(int count) => true;

    protected virtual void ShowGoods(ShopVO entry)
    {
        var item = (ItemVO)entry;
        cell.SetContentCustomly(GDS_TYPE.T_ITEM, item.itemId, 1, showNumber: false);
        ShowTexts("item", item.itemId);
        lb_own.Text = OwnedText(item.guild != 0, item.itemCount);
    }

    /// <param name="kind">"item" or "card".</param>
    protected void ShowTexts(string kind, int id)
    {
        string description = DataStr.getString($"{kind}.desc.{Utils.IntToString(id)}");
        lb_name.Text = DataStr.getString($"{kind}.name.{Utils.IntToString(id)}");
        lb_desc.Text = DataStr.IsMissing(description) ? lb_name.Text : description;
    }

    private void UpdateCost()
    {
        if (shopVO is not { } entry)
            return;
        price.Show(entry, numberAdjustment.CurrentValue);
        go_ad.TimeUpEvent -= UpdateCost;
        go_ad.TimeUpEvent += UpdateCost;
        if (entry is ItemVO item)
            go_ad.ShowAD(item, numberAdjustment.CurrentValue);
    }

    private void Buy()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (shopVO != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.BUY_ITEM, new BuyItem(shopVO, numberAdjustment.CurrentValue));
    }
}
