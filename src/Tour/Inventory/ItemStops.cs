using LocalServer.Players;
using LocalServer.Shop.Counters;

namespace Tour.Inventory;

public sealed class ItemStops
{
    private const int SummonStone = 4;

    [Stop("items.refill")]
    private static void Refill(Visit visit) =>
        visit.Given(player => player.Pay(Goods.Of(PlayerValue.Stamina, 20))).Tap(() => visit.Find<ABP>().objAP!).See<UseItemPromptView>();

    [Stop("items.prompt.buy")]
    private static void BuyAndUse(Visit visit) => BuyAndUse(visit, SummonStone);

    private static void BuyAndUse(Visit visit, int item)
    {
        visit.See<HomePanelView>();
        new UseItemConfirmationVO("", item, 3, true, null, UseItemType.NormalType) { ignoreHave = true }.Ask();
        visit.See<UseItemPromptView>();
    }

    [Stop("items.prompt.discount")]
    private static void PromptAtDiscount(Visit visit) => BuyAndUse(visit, FindDeal(visit));

    [Stop("items.buy")]
    private static void Buy(Visit visit) => Buy(visit, SummonStone);

    private static void Buy(Visit visit, int item) =>
        visit.Send(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(item, 2)).See<BuyMultiItemView>();

    [Stop("items.buy.discount")]
    private static void BuyAtDiscount(Visit visit) => Buy(visit, FindDeal(visit));

    [Stop("items.sell")]
    private static void Sell(Visit visit)
    {
        var dialog = RewardStops.Add<ItemSellView>(visit);
        var cards = RewardEntries.Of("2_15:12")[0];
        cards.card!.gold = 150;
        dialog.SetContent(cards, 3, ItemSellView.CARD_SALE);
    }

    [Stop("items.exchange")]
    private static void Exchange(Visit visit)
    {
        var dialog = RewardStops.Add<BuyItemView>(visit);
        var entry = new ExchangeItemVO { normalCost = "item:10037:5", purchaselimit = 10, bought = 4, item = ItemHelper.GetItemConfig(SummonStone) };
        entry.FixData();
        dialog.SetContent(entry);
    }

    [Stop("items.bell")]
    private static void Bell(Visit visit) => RewardStops.Add<ItemTipContainer>(visit).SetActive(true);

    [Stop("items.buy.tip")]
    private static void BuyTip(Visit visit) => visit.Send(ApplicationFacade.MODULE_BUY_TIP).See<BuyTipView>();

    /// <summary>What is at a discount today. The player may buy two more.</summary>
    private static int FindDeal(Visit visit)
    {
        visit.See<HomePanelView>();
        int deal = visit.Ask(turn => turn.World.Items.Single(item => DailyDeal.DiscountOn(turn.Other(visit.Uid), item) > 0).Id);
        var chest = ItemHelper.GetItemConfig(deal)!;
        (chest.bought, chest.purchaselimit) = (3, 5);
        return deal;
    }
}
