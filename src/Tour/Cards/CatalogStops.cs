using LocalServer.Players;

namespace Tour.Cards;

public sealed class CatalogStops
{
    [Stop("catalog")]
    private static void Catalog(Visit visit) => visit.Menu("catalog").See<CatalogView>();

    [Stop("catalog.settled", Player = StartingState.Settled)]
    private static void Settled(Visit visit) => Catalog(visit);

    [Stop("catalog.groups")]
    private static void Groups(Visit visit) => visit.Menu("catalog").Menu("catalog_group").See<CatalogGroupView>();

    // The first tap claims the reward for the card.
    [Stop("cards.profile")]
    private static void Profile(Visit visit) => visit
        .Menu("catalog").Tap<UICardPageItem>(_ => true).Tap("GiftChest").WaitFor("@gift.tap.close").Tap("GiftChest")
        .Tap<UICardPageItem>(_ => true).See<CardBrowser>();

    [Stop("cards.grid")]
    private static void Grid(Visit visit) => visit.Show("Gallery/CardGrid");

    [Stop("cards.detail")]
    private static void Detail(Visit visit) => visit.Show("Gallery/CardDetail");
}
