using LocalServer.Players;

namespace Tour.Inventory;

public sealed class ItemStops
{
    private const int SummonStone = 4;

    [Stop("items.refill")]
    private static void Refill(Visit visit) =>
        visit.Given(player => player.Pay(Goods.Of(PlayerValue.Stamina, 20))).Tap(() => visit.Find<ABP>().objAP!).See<UseItemPromptView>();

    [Stop("items.prompt.buy")]
    private static void BuyAndUse(Visit visit)
    {
        visit.See<HomePanelView>();
        new UseItemConfirmationVO("", SummonStone, 3, true, null, UseItemType.NormalType) { ignoreHave = true }.Ask();
        visit.See<UseItemPromptView>();
    }

    [Stop("items.prompt.discount")]
    private static void PromptAtDiscount(Visit visit)
    {
        Discount(visit);
        BuyAndUse(visit);
    }

    [Stop("items.buy")]
    private static void Buy(Visit visit) =>
        visit.Send(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(SummonStone, 2)).See<BuyMultiItemView>();

    [Stop("items.buy.discount")]
    private static void BuyAtDiscount(Visit visit)
    {
        Discount(visit);
        Buy(visit);
    }

    [Stop("items.sell")]
    private static void Sell(Visit visit)
    {
        ItemSellView dialog = RewardStops.Add<ItemSellView>(visit);
        QuestRewardNewVO cards = RewardEntries.Of("2_15:12")[0];
        cards.card!.gold = 150;
        dialog.SetContent(cards, 3, ItemSellView.CARD_SALE);
    }

    [Stop("items.exchange")]
    private static void Exchange(Visit visit)
    {
        BuyItemView dialog = RewardStops.Add<BuyItemView>(visit);
        var entry = new ExchangeItemVO { normalCost = "item:10037:5", purchaselimit = 10, bought = 4, item = ItemHelper.GetItemConfig(SummonStone) };
        entry.FixData();
        dialog.SetContent(entry);
    }

    [Stop("items.bell")]
    private static void Bell(Visit visit) => RewardStops.Add<ItemTipContainer>(visit).SetActive(true);

    [Stop("items.buy.tip")]
    private static void BuyTip(Visit visit) => visit.Send(ApplicationFacade.MODULE_BUY_TIP).See<BuyTipView>();

    private static void Discount(Visit visit)
    {
        visit.See<HomePanelView>();
        ItemVO stone = ItemHelper.GetItemConfig(SummonStone)!;
        (stone.discount, stone.discountCountdown, stone.bought, stone.purchaselimit) = (9, 8000, 3, 5);
    }
}
