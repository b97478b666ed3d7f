namespace Game.Shop;

/// <summary>The shop. Goods, exchanges and cards are tabs of one another; each of the other three is a shop of its own.</summary>
[StartupView(26, ApplicationFacade.MODULE_SHOP)]
public sealed class ShopView : Component
{
    private const int DuelCoinItem = 10148;

    /// <summary>The <see cref="ShopType"/> on which it opens next.</summary>
    public static int openIdx;

    /// <summary>The entry to scroll to when it opens next, or -1.</summary>
    public static int focusId = -1;

    public ShopList itemList = null!;
    public ShopList exchangeList = null!;
    public LatticesTypeShopTable exchangeShopTable = null!;

    /// <summary>By <see cref="ShopType"/>.</summary>
    public List<CheckBox> toggleButtons = [];

    public ViewObject exchangeShopUpdateTip = null!;
    public Label goldCount = null!;
    public Label fpCount = null!;

    /// <summary>What the present shop takes beside gold and friend points.</summary>
    public PriceTag tokens = null!;

    /// <summary>On the slot machine's tab: how many gems chips may still buy.</summary>
    public Label lab_tipsMessage = null!;
    public ViewObject tipsPlate = null!;

    private readonly Dictionary<ShopType, List<ShopVO>> dic_shopItemVos = [];

    /// <summary>The tabs that have been filled since the opening; those that are scrolled keep their place.</summary>
    private readonly HashSet<ShopType> visited = [];

    private ShopType curShopType;
    private ItemCost currency = new("");
    private SlotMachineVO? slotMachineVo;

    public enum ShopType
    {
        None = -1,
        Normal,
        ExchangeItem,
        Guild,
        ExchangeCard,
        SlotMachine,
        DuelShop,
    }

    private List<ShopVO> Entries => dic_shopItemVos[curShopType];

    private ShopList List => curShopType == ShopType.Normal ? itemList : exchangeList;

    public void SetContent(ItemsVO reply)
    {
        slotMachineVo = null;
        tipsPlate.Active = false;
        visited.Clear();
        dic_shopItemVos.Clear();
        foreach (var (type, entries) in TabsOf(reply))
            dic_shopItemVos[type] = [.. entries ?? []];

        var tab = TabToOpen();
        foreach ((int place, var button) in toggleButtons.Index())
        {
            button.SetActive(dic_shopItemVos.ContainsKey((ShopType)place));
            button.SetSilently(place == (int)tab);
        }

        SwitchToTab(tab);
        int focus = Entries.FindIndex(entry => entry.GetItemId() == focusId);
        if (focus > 0 && tab != ShopType.ExchangeCard)
            List.ScrollTo(focus);
        focusId = -1;
    }

    /// <summary>The next list opens where the player is.</summary>
    public void StayOnTab() => openIdx = (int)curShopType;

    public void RefreshShopItemContent()
    {
        if (dic_shopItemVos.Count == 0)
            return;
        if (curShopType == ShopType.ExchangeCard)
            exchangeShopTable.RefreshContent();
        else
            List.RefreshContent();
    }

    public void RefreshShopPurchaseLimit(ShopItemBuyVo limit)
    {
        string? id = limit.itemId?.Split('_').ElementAtOrDefault(1);
        Entries.Find(entry => Utils.IntToString(entry.GetItemId()) == id)?.bought = limit.bought;
        RefreshShopItemContent();
    }

    public void SetSlotMachine(SlotMachineVO machine)
    {
        if (curShopType != ShopType.SlotMachine)
            return;
        slotMachineVo = machine;
        tipsPlate.Active = true;
        lab_tipsMessage.Text = SlotMachineProxy.Allowance(
            LocalizationKey.SLOTMACHINE_EXCHANG_TO_GEMS, machine.exchangeToGem, machine.maxExchangeToGemCount);
        // A limit of 0 would be none at all.
        if (Entries.Find(SlotMachineProxy.SellsGems) is { } gems)
            (gems.bought, gems.purchaselimit) = machine.maxExchangeToGemCount > 0 ? (machine.exchangeToGem, machine.maxExchangeToGemCount) : (1, 1);
        RefreshShopItemContent();
    }

    /// <summary>Does nothing until the slot machine has reported its allowance.</summary>
    public void OfferChips()
    {
        if (slotMachineVo != null)
            ProxyManager.GetProxy<SlotMachineProxy>()?.OfferChips(slotMachineVo, isShort: false, inShop: true);
    }

    protected override void Created()
    {
        goldCount.Counts("gold");
        fpCount.Counts("friendpoint");
        Follow(() => (currency, PlayerInfoProxy.Instance?.GetResourceByItemCost(currency) ?? 0), owned => tokens.Show(owned.currency, owned.Item2));
    }

    private static (ShopType, IEnumerable<ShopVO>?)[] TabsOf(ItemsVO reply) => (ShopType)openIdx switch
    {
        ShopType.Guild => [(ShopType.Guild, reply.guildItems)],
        ShopType.SlotMachine => [(ShopType.SlotMachine, reply.slotMachineItems)],
        ShopType.DuelShop => [(ShopType.DuelShop, reply.duelShop)],
        _ =>
        [
            (ShopType.Normal, reply.items?.Where(item => item.tag != 0)),
            (ShopType.ExchangeItem, reply.exchangeItems?.Where(entry => entry.card == null)),
            (ShopType.ExchangeCard, reply.exchangeItems?.Where(entry => entry.card != null).OrderByDescending(ShareOwned)),
        ],
    };

    private static float ShareOwned(ExchangeItemVO entry) =>
        (float)(PlayerInfoProxy.Instance?.GetResourceByItemCost(entry.itemCost) ?? 0) / entry.itemCost!.costCount;

    /// <summary>Links don't know on which of the two exchange tabs an entry stands.</summary>
    private ShopType TabToOpen()
    {
        var tab = dic_shopItemVos.ContainsKey((ShopType)openIdx) ? (ShopType)openIdx : ShopType.Normal;
        if (focusId <= 0 || dic_shopItemVos[tab].Exists(entry => entry.GetItemId() == focusId))
            return tab;
        return tab switch
        {
            ShopType.ExchangeItem => ShopType.ExchangeCard,
            ShopType.ExchangeCard => ShopType.ExchangeItem,
            _ => tab,
        };
    }

    private void SwitchToTab(ShopType tab)
    {
        curShopType = tab;
        currency = new ItemCost(tab switch
        {
            ShopType.Guild => "feat:1",
            ShopType.SlotMachine => $"item:{SlotMachineProxy.ChipId}:1",
            ShopType.DuelShop => $"item:{DuelCoinItem}:1",
            _ => $"item:{ItemProxy.BOSSTOKEN_ID}:1",
        });
        exchangeShopTable.SetActive(tab == ShopType.ExchangeCard);
        itemList.SetActive(tab == ShopType.Normal);
        exchangeList.SetActive(tab is not (ShopType.Normal or ShopType.ExchangeCard));
        if (tab == ShopType.ExchangeItem)
        {
            ProxyManager.GetProxy<PlayerSettingsProxy>()?.IsExchangeshopUpdate = false;
            exchangeShopUpdateTip.Active = false;
        }

        bool isNew = visited.Add(tab);
        if (!isNew && (tab == ShopType.ExchangeCard || !List.list.IsTheTop()))
            RefreshShopItemContent();
        else if (tab == ShopType.ExchangeCard)
            exchangeShopTable.SetContent(Entries.OfType<ExchangeItemVO>());
        else
            List.SetContent(Entries, showsOwned: tab is ShopType.Normal or ShopType.ExchangeItem);
    }

    private void OnTab(int tab) => SwitchToTab((ShopType)tab);

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void OnGoldClick() => ConfirmationExtension.Tell("chrome.gold.confirmation");

    private void OnFriendPointsClick() => ConfirmationExtension.Tell("chrome.charm.confirmation");

    private void OnTokensClick()
    {
        if (curShopType == ShopType.DuelShop)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(DuelCoinItem));
        else if (curShopType == ShopType.SlotMachine)
            OfferChips();
        else
            ConfirmationExtension.Tell(curShopType == ShopType.Guild ? "gvg.tips.exploit" : "chrome.bossToken.confirmation");
    }
}
