using LocalServer.Players;
using LocalServer.Shop.Counters;
using Tour.Quests;

namespace Tour.Shop;

/// <summary>The shop's tabs, the random shop and the auction.</summary>
public sealed class CounterStops
{
    [Stop("shop")]
    private static void Goods(Visit visit) => visit.Menu("shop").See<ShopItem>().Wait(1);

    [Stop("shop.deal", Player = StartingState.Settled)]
    private static void Deal(Visit visit)
    {
        visit.See<HomePanelView>();
        int deal = visit.Server.Do(turn => turn.World.Items.Single(item => DailyDeal.DiscountOn(turn.Other(visit.Uid), item) > 0).Id);
        Link(visit, "0_0_" + Utils.IntToString(deal)).Wait(2);
    }

    [Stop("shop.exchange")]
    private static void Exchange(Visit visit)
    {
        visit.Menu("shop").Tap("@shop.tab.exchange").See<ExchangeShopItem>();
        visit.Game.Drag(new Vector2(300, 200), new Vector2(0, 440));
        visit.Wait(2);
    }

    [Stop("shop.cards")]
    private static void Cards(Visit visit) => visit.Menu("shop").Tap("@shop.tab.cards").See<LatticeShopItem>().Wait(2);

    [Stop("shop.cards.buy")]
    private static void BuyCard(Visit visit)
    {
        Cards(visit);
        visit.Tap<LatticeShopItem>().See<BuyItemView>();
    }

    [Stop("shop.guild")]
    private static void Guild(Visit visit) => Link(visit, "0_2_0").Tap("Buy").WaitFor("@common.cancel");

    [Stop("shop.prizes")]
    private static void Prizes(Visit visit) => Link(visit, "0_4_0");

    [Stop("shop.duel", Player = StartingState.Settled)]
    private static void Duel(Visit visit) => Link(visit, "0_5_0");

    [Stop("shop.boat")]
    private static void Boat(Visit visit)
    {
        QuestStops.Map(visit);
        MapEntries.Open(World.Root.GetAll<MapListItemView>().First(item => item.questMapVO?.mapType == MapKinds.PirateBoat).questMapVO!);
        visit.See<GamblingShopItem>().Wait(2);
    }

    [Stop("shop.boat.renew")]
    private static void Renew(Visit visit)
    {
        Boat(visit);
        visit.Menu("refresh").Wait(1);
    }

    [Stop("shop.boat.bought")]
    private static void Bought(Visit visit)
    {
        Boat(visit);
        visit.Tap(() => World.Root.GetAll<GamblingShopItem>()[^1].Object.Find("Buy")!).See<GetNewCardView>().Wait(3);
    }

    [Stop("auction", Moment = "auction")]
    private static void Auction(Visit visit) => visit.Tap("auctionActivity/button").See<AuctionView>().Wait(2);

    [Stop("auction.bid", Moment = "auction")]
    private static void Bid(Visit visit)
    {
        Auction(visit);
        visit.Tap<UICardPageItem>().See<AuctionBidView>().Wait(1);
    }

    [Stop("auction.rules", Moment = "auction")]
    private static void Rules(Visit visit)
    {
        Bid(visit);
        visit.Tap("PlaceBid").WaitFor("@common.cancel");
    }

    [Stop("auction.rewards", Moment = "auction")]
    private static void Rewards(Visit visit) => visit.Tap("auctionActivity/button").Menu("rewards").See<AuctionRewardsView>().Wait(1);

    [Stop("auction.history", Moment = "auction")]
    private static void History(Visit visit) => visit.Tap("auctionActivity/button").Menu("history").See<AuctionHistoryItem>().Wait(2);

    private static Visit Link(Visit visit, string link) => visit.See<HomePanelView>()
        .Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_SHOP, link))
        .See<ShopItem>()
        .Wait(1);
}
