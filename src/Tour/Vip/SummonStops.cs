using LocalServer.Players;
using LocalServer.Vip.Ladder;
using LocalServer.Vip.Summons;

namespace Tour.Vip;

public sealed class SummonStops
{
    [Stop("summon")]
    private static void Offers(Visit visit) => visit.Menu("gacha").See<GachaItemView>();

    [Stop("summon.tiers")]
    private static void Tiers(Visit visit) => Focus(visit, 11);

    [Stop("summon.tiers.gift")]
    private static void TierGift(Visit visit) =>
        Summon(Focus(visit, 11), 11).See<GetNewCardView>().Wait(3).Back().See<TierGachaRewardDialog>();

    [Stop("summon.preview")]
    private static void Preview(Visit visit) =>
        Focus(visit, 2).Tap(() => Row(visit, 2).rewardsPreviewButton).See<RewardPreviewRateView>();

    [Stop("summon.reveal")]
    private static void Reveal(Visit visit) => Summon(Focus(visit, 2), 2).See<GetNewCardView>().Film(2);

    [Stop("summon.board")]
    private static void Board(Visit visit) =>
        Summon(Focus(visit.Given(player => player.Give(Goods.Item(4, 30))), 3), 3).See<MultiNewCardView>().Wait(25);

    [Stop("summon.summary")]
    private static void Summary(Visit visit)
    {
        Summon(Focus(visit.Given(player => VipStanding.Add(player, 800, days: 3)), 4), 4).See<GetNewCardView>();
        for (int card = 0; card < 10; card++)
            visit.Wait(2).Back();
        visit.See<GachaSummary>();
    }

    [Stop("summon.recent")]
    private static void Recent(Visit visit) =>
        Summon(Focus(visit, 2), 2).See<GetNewCardView>().Wait(3).Back().See<GachaItemView>().Menu("recent").See<GachaEventItem>();

    [Stop("summon.target")]
    private static void Target(Visit visit) =>
        Focus(visit, 2).Tap(() => Row(visit, 2).Object.FindDeep("ChooseTarget")!).See<TargetGachaView>();

    [Stop("summon.target.marked")]
    private static void Marked(Visit visit)
    {
        Target(visit);
        visit.Tap("@gacha.target.confirm").See<GachaItemView>();
    }

    [Stop("summon.box")]
    private static void Box(Visit visit) =>
        Focus(visit.Given(DrawFromBox), 21).Tap(() => Row(visit, 21).Object.Find("Picture")!).See<BoxGachaDialog>();

    [Stop("summon.box.row")]
    private static void BoxRow(Visit visit) => Focus(visit.Given(DrawFromBox), 21);

    [Stop("summon.box.reward")]
    private static void BoxReward(Visit visit)
    {
        Box(visit);
        visit.Tap("@boxgacha.finalreward.title").See<BoxGachaFinalRewardDialog>();
    }

    [Stop("summon.art")]
    private static void Art(Visit visit) => visit.Send(ApplicationFacade.MODULE_GACHA_ANI, "35").See<GachaAniView>();

    private static Visit Focus(Visit visit, int offer) => visit
        .Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(
            ApplicationFacade.MODULE_GACHA, "Gacha_" + Utils.IntToString(offer)))
        .See<GachaItemView>();

    private static Visit Summon(Visit visit, int offer) => visit.Tap(() => Row(visit, offer).button.button!);

    private static GachaItemView Row(Visit visit, int offer) => visit.Find<GachaPanelView>().Rows.First(row => row.data!.Number == offer);

    private static void DrawFromBox(LocalServer.Players.Player player)
    {
        var offer = SummonOffer.Require(player, 21, OfferKind.Box);
        for (int i = 0; i < 7; i++)
            player.Section<Summoner>().ProgressIn(offer, player.Now).Box.Draw(offer.Table, player.Random);
    }
}
