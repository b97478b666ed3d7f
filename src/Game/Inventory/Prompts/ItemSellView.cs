namespace Game.Inventory.Prompts;

/// <summary>
/// Lets the player choose how many of one thing to sell or to buy. A sale goes straight to the server; a purchase is left to
/// whoever listens to <see cref="OnBuyClick"/>.
/// </summary>
public class ItemSellView : Component
{
    public const int ITEM_SALE = GDS_TYPE.T_ITEM;
    public const int CARD_SALE = GDS_TYPE.T_CARD;

    private const int Purchase = 0;
    private const int MostToBuy = 99;
    private const float Depth = -500;

    public CommonReward itemPrefab = null!;
    public ViewObject go_inventoryItemRoot = null!;
    public ViewObject go_goldCost = null!;
    public ItemIcon ota_itemCost = null!;
    public Label lab_price = null!;
    public NumberAdjustmentController numberAdjust = null!;
    public PictureButton sellButton = null!;

    private CommonReward? inventoryItem;
    private QuestRewardNewVO? selected;
    private int contentType;
    private int unitPrice;

    /// <summary>Gets the count that the player wants to buy.</summary>
    public event Action<int>? OnBuyClick;

    /// <summary>The count of the last sale.</summary>
    public int SellCount { get; private set; }

    protected virtual int MAX_SELL_COUNT => 9999;

    /// <summary>Makes the cell from a template of the caller's, unless there is one already.</summary>
    public void SetInventoryItem(CommonReward template) => CellFrom(template);

    /// <summary>Opens for a sale.</summary>
    /// <param name="type"><see cref="ITEM_SALE"/> or <see cref="CARD_SALE"/>.</param>
    public void SetContent(QuestRewardNewVO entry, int count, int type)
    {
        ShowIn(true);
        contentType = type;
        selected = entry;
        CellFrom(itemPrefab).SetContentCustomly(entry);
        numberAdjust.Max = Math.Clamp(entry.count, 1, MAX_SELL_COUNT);
        SetUnitPrice();
        EnableItemCost(false);
        numberAdjust.SetCurrent(count);
        SellCount = count;
    }

    /// <summary>Opens for a purchase.</summary>
    public void SetContent(SimpleShopItemVO entry)
    {
        ShowIn(true);
        contentType = Purchase;
        unitPrice = entry.GetPriceSale();
        numberAdjust.Max = MostToBuy;
        numberAdjust.SetCurrent(1);
        EnableItemCost(true);
        ota_itemCost.Show(entry.itemCost);
        CellFrom(itemPrefab).SetContentCustomly(entry.itemType, entry.itemId, 1, showName: true);
    }

    public void SetContent(ExchangeItemVO? entry)
    {
        if (entry == null)
            return;
        SetContent(entry.GetSimpleShopVO());
        HandlerShopVO(entry);
    }

    public void ShowIn(bool isShown) => SetActive(isShown);

    public void EnableItemCost(bool isItem)
    {
        go_goldCost.Active = !isItem;
        if (isItem)
            ota_itemCost.SetActive(true);
        else
            ota_itemCost.Clear();
    }

    public void AndroidBackButtonClick() => ShowIn(false);

    public void SellClick()
    {
        int count = numberAdjust.CurrentValue;
        ShowIn(false);
        switch (contentType, selected)
        {
            case (ITEM_SALE, { extra: { } item }):
                CommonProxyProvider.ItemProxy?.SellItem(item.subtype, count);
                SellCount = count;
                break;
            case (CARD_SALE, { card: { } card }):
                CommonProxyProvider.ItemProxy?.SellGlobalInventoryItem(contentType, card.id, count, card.level);
                break;
            case (Purchase, _):
                OnBuyClick?.Invoke(count);
                break;
        }
    }

    /// <summary>The dialog has opened for an exchange.</summary>
    protected virtual void HandlerShopVO(ShopVO entry)
    {
    }

    protected override void Created()
    {
        numberAdjust.Min = 1;
        numberAdjust.OnValueChanged += NumberAdjustValueChanged;
    }

    protected override void FirstShown() => LocalPosition = LocalPosition with { Z = Depth };

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(AndroidBackButtonClick), priority: 1);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private CommonReward CellFrom(CommonReward template) => inventoryItem ??= Utils.AddChild(go_inventoryItemRoot, template);

    private void SetUnitPrice()
    {
        int? price = (contentType, selected) switch
        {
            (ITEM_SALE, { extra: { } item }) => ItemProxy.GetItemPrice(item.subtype) ?? 0,
            (CARD_SALE, { card: { } card }) => card.gold,
            _ => null,
        };
        unitPrice = price ?? 0;
        if (price == null)
            ShowIn(false);
    }

    private void NumberAdjustValueChanged(int count)
    {
        lab_price.Text = Utils.IntToString((long)count * unitPrice);
        sellButton.isEnabled = count != 0;
    }
}
