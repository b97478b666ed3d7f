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
        .Menu("catalog").Tap<UICardPageItem>(_ => true).OpenGift().WaitFor("@gift.tap.close").Tap("GiftChest")
        .Tap<UICardPageItem>(_ => true).See<CardBrowser>();

    [Stop("cards.profile.feeder", Player = StartingState.Settled)]
    private static void FeederProfile(Visit visit) => visit
        .Given(player => player.Give(Goods.Card(1002))).Menu("upgrade").Tap("Enhance")
        .Tap<UICardPageItem>(tile => tile.GetInnerData() is { } card && card.IsFeederCard()).See<CardBrowser>().Wait(1);

    [Stop("cards.grid")]
    private static void Grid(Visit visit) => visit.Show("Gallery/CardGrid");

    [Stop("cards.detail")]
    private static void Detail(Visit visit) => visit.Show("Gallery/CardDetail");

    [Stop("cards.layers")]
    private static void Layers(Visit visit) => visit.Show("Gallery/CardLayers").Tap<EffectCardView>();

    [Stop("catalog.filter")]
    private static void Filter(Visit visit) => visit.Menu("catalog").Menu("sort").See<SortSelector>();

    [Stop("catalog.groups.filter")]
    private static void GroupFilter(Visit visit) => visit.Menu("catalog").Menu("catalog_group").Menu("sort").See<SortSelector>();

    [Stop("cards.banner")]
    private static void Banner(Visit visit) => visit.Show("Gallery/FullCards");

    [Stop("cards.combo")]
    private static void Combo(Visit visit)
    {
        visit.Show("Views/CardComboListItem");
        var skill = GDSProxy.Instance.gdsVO!.skill!.Values.First(static skill => skill.switchSpecial?.Contains(',') == true);
        var cards = GDSProxy.Instance.gds_GetMulitCard(skill.switchSpecial!.Split(',').Select(int.Parse));
        visit.Find<CardComboListItem>().setContent(new ComboItemVO { skill = skill.skillId, deckItems = cards });
    }

    [Stop("cards.advert")]
    private static void Advert(Visit visit)
    {
        visit.See<HomePanelView>();
        MainContainer.instance!.MakeModule("Views/CardADPage");
        visit.Send(ApplicationFacade.MODULE_CARD_AD, "83").See<CardADPage>().Wait(3).LeaveBy(() => visit.Tap<CardADPage>());
    }
}
