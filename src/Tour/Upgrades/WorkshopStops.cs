using LocalServer.Players;
using LocalServer.Upgrades;

namespace Tour.Upgrades;

public sealed class WorkshopStops
{
    private const int SevenStars = 7;
    private const int GoldenCard = 1003;

    [Stop("workshops")]
    private static void Hall(Visit visit) => visit.Menu("upgrade").See<EvolveHomeView>();

    [Stop("workshops.new", Player = StartingState.Settled)]
    private static void HallOfABeginner(Visit visit) => Hall(visit);

    [Stop("enhance")]
    private static void Enhance(Visit visit) => visit.Menu("upgrade").Tap("Enhance").See<EnhanceView>();

    [Stop("enhance.feeders")]
    private static void Feeders(Visit visit)
    {
        Enhance(visit);
        Drop(visit, card => card.level < 30);
        for (int i = 0; i < 2; i++)
            visit.Tap<UICardPageItem>(tile => IsFree(tile) && tile.GetInnerData()!.level < 25);
    }

    [Stop("enhance.animation")]
    private static void Animation(Visit visit)
    {
        Feeders(visit);
        visit.Tap("EnhanceButton").See<UpgradeCardAnimView>().Film(3.6f);
    }

    [Stop("enhance.result")]
    private static void EnhanceResult(Visit visit)
    {
        Feeders(visit);
        visit.Tap("EnhanceButton").See<UpgradeCardAnimView>().Back().See<CardMergeResultView>();
    }

    [Stop("enhance.warning")]
    private static void Warning(Visit visit)
    {
        Feeders(visit);
        visit.Find<EnhanceView>().ShowConfirmDialog();
    }

    [Stop("enhance.chain")]
    private static void Chain(Visit visit)
    {
        Enhance(visit.Given(player => player.Section<CardCollection>().Limit += 3).Given(player => player.Give(Goods.Card(GoldenCard, 3))));
        Drop(visit, card => card.star >= SevenStars, y: 130);
        visit.Tap<UICardPageItem>(IsFree).See<AutoEnhanceView>();
    }

    [Stop("enhance.chain.filled")]
    private static void FilledChain(Visit visit)
    {
        Chain(visit);
        visit.Tap("Next").WaitFor(() => visit.Find<EnhanceView>().isAutoEvolve);
    }

    [Stop("enhance.chain.summary")]
    private static void ChainSummary(Visit visit)
    {
        FilledChain(visit);
        visit.Tap("EnhanceButton").WaitFor("@enhance.auto.summary");
    }

    [Stop("evolve")]
    private static void Evolve(Visit visit) => visit.Menu("upgrade").Tap("Evolve").See<CardEvolveView>();

    [Stop("evolve.second")]
    private static void FirstOfAPair(Visit visit)
    {
        Evolve(visit);
        Drop(visit, card => card.level < card.maxLevel);
    }

    [Stop("evolve.pair")]
    private static void Pair(Visit visit)
    {
        FirstOfAPair(visit);
        Drop(visit);
    }

    [Stop("evolve.warning")]
    private static void EvolveWarning(Visit visit)
    {
        Pair(visit);
        visit.Tap("EvolveButton").See<MergeConfirmDialog>();
    }

    [Stop("evolve.result")]
    private static void EvolveResult(Visit visit)
    {
        EvolveWarning(visit);
        visit.Tap(() => visit.Find<MergeConfirmDialog>().ContinueButton).See<UpgradeCardAnimView>().Back().See<EvolveResultView>();
    }

    [Stop("sell")]
    private static void Sell(Visit visit) => visit.Menu("upgrade").Tap("Sell").See<SellCardView>();

    [Stop("sell.chosen")]
    private static void ChosenForSale(Visit visit)
    {
        Sell(visit);
        Drop(visit);
        for (int i = 0; i < 5; i++)
            visit.Tap<UICardPageItem>(IsFree);
    }

    [Stop("sell.classic")]
    private static void ClassicSale(Visit visit)
    {
        SellCardMediator.useOldSellCard = true;
        visit.Menu("upgrade").Tap("Sell").See<EvolveSellView>().Wait(1);
        visit.Game.Drag(visit.Find<EvolveSellView>().cardPicker.grid.elements[0].Get<CardListItem>()!, new Vector2(0, 300));
    }

    [Stop("enhance.list")]
    private static void FeederList(Visit visit) => visit.Show("Gallery/FollowerSlot").Tap(() => visit.Find<FollowerSlot>().mask);

    [Stop("foil")]
    private static void Foil(Visit visit) => visit.Menu("upgrade").Tap("Foil").See<CardFoilView>();

    [Stop("foil.materials")]
    private static void FoilMaterials(Visit visit)
    {
        Foil(visit);
        visit.Send(ApplicationFacade.MODULE_FOIL_FTE, "true").See<CardFoilFTEDialog>();
    }

    [Stop("foil.bars")]
    private static void FoilBars(Visit visit)
    {
        Foil(visit);
        Drop(visit);
        visit.Drag("CommonBar", new Vector2(200, 0)).Drag("RareBar", new Vector2(200, 0));
    }

    [Stop("foil.recast.materials")]
    private static void RecastMaterials(Visit visit)
    {
        const int lesson = 109;
        visit.Given(player => player.Section<Profile>().LaterTutorial = new string('1', lesson - 100));
        LayOutForRecast(visit);
        visit.See<CardFoilFTEDialog>();
    }

    [Stop("foil.recast")]
    private static void Recast(Visit visit)
    {
        LayOutForRecast(visit);
        visit.Tap("DoubleItem").Drag("RareBar", new Vector2(60, 0));
    }

    [Stop("foil.reveal")]
    private static void FoilReveal(Visit visit)
    {
        FoilBars(visit);
        visit.Tap("FoilButton").See<FoilCardAnimView>().Film(2.4f);
    }

    [Stop("foil.result")]
    private static void FoilResult(Visit visit)
    {
        FoilBars(visit);
        visit.Tap("FoilButton").See<FoilCardAnimView>().Back().See<EvolveResultView>();
    }

    [Stop("embed")]
    private static void Embed(Visit visit)
    {
        visit.Given(player => player.Section<CardCollection>().Cards.ForEach(card => card.SpeedLevel = 3));
        visit.Menu("upgrade").Tap("Embed").See<CardEmbedView>();
        Drop(visit);
    }

    [Stop("embed.result")]
    private static void EmbedResult(Visit visit)
    {
        Embed(visit);
        visit.Tap("EmbedButton").See<UpgradeCardAnimView>().Back().See<EmbedResultView>();
    }

    [Stop("embed.fuse")]
    private static void Fuse(Visit visit) => visit.Menu("upgrade").Tap("Embed").Tap("FuseButton").Tap("Plus");

    [Stop("embed.fused")]
    private static void Fused(Visit visit)
    {
        Fuse(visit);
        visit.Tap("FuseButton").See<FuseItemResultView>();
    }

    [Stop("decompose.over")]
    private static void NoTimesLeft(Visit visit) => visit
        .Given(player => player.Section<Decomposing>().Done = 3)
        .Menu("upgrade").Tap("Decompose").WaitFor(() => visit.Find<CardDecomposeView>().countdown.Object.Shown);

    [Stop("decompose")]
    private static void Decompose(Visit visit)
    {
        visit.Menu("upgrade").Tap("Decompose").See<CardDecomposeView>();
        Drop(visit);
    }

    [Stop("decompose.extract")]
    private static void Extract(Visit visit)
    {
        Decompose(visit.Given(
            player => player.Section<CardCollection>().Cards.FindAll(card => card.Data.Star == 9).ForEach(card => card.Id = card.Data.NextId)));
        visit.Tap("ExtractButton");
    }

    private static bool IsFree(UICardPageItem tile) => !tile.IsMarked && tile.GetInnerData() is { IsLocked: false, IsParted: false };

    /// <summary>Opens the workshop with a foil card in its last form on the bench.</summary>
    private static void LayOutForRecast(Visit visit)
    {
        Foil(visit.Given(player => player.Section<CardCollection>().Cards.FindAll(card => card.Data.Star == 9).ForEach(card =>
            (card.Id, card.IsFoil, card.FoilBonus, card.RarePoints) = ((card.Data with { EvolveLevel = 4 }).Id, true, 8, 6))));
        Drop(visit);
    }

    /// <summary>Drags a free card of the grid to the bench.</summary>
    private static void Drop(Visit visit, Func<DeckItemVO, bool>? fits = null, float y = 500)
    {
        UICardPageItem? tile = null;
        visit.Wait(0.5f).WaitFor(() => (tile = World.Root.GetAll<UICardPageItem>().Find(
            one => IsFree(one) && fits?.Invoke(one.GetInnerData()!) != false && visit.Game.CanTouch(one.Object))) != null);
        visit.Game.Carry(tile!, new Vector2(200, y));
        visit.Wait(0.5f);
    }
}
