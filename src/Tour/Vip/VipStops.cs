using LocalServer.Players;
using LocalServer.Vip.Summons;

namespace Tour.Vip;

public sealed class VipStops
{
    private const string Member = "vip.member";

    /// <summary>Of the passes one is for sale, and the others are owned.</summary>
    [Stop("vip", Moment = Member)]
    private static void Packs(Visit visit) =>
        visit.Given(player => player.Pay(Goods.Item(112, player.Section<Backpack>()[112]))).Tap("VIP").See<VIPPack>().Tap("WeekPack");

    [Stop("vip.levelup", Player = StartingState.Settled)]
    private static void LevelUp(Visit visit) =>
        visit.Given(player => player.Give(Goods.Item(111))).Tap("VIP").Tap("BuyPack").See<VIPLevelUpAnimView>().Film(1.2f);

    [Stop("vip.levels", Moment = Member)]
    private static void Levels(Visit visit) => visit.Tap("VIP").Tap("IntroTab").See<VIPIntroItem>().Wait(1);

    [Stop("vip.rules")]
    private static void Rules(Visit visit)
    {
        Levels(visit);
        // For members the list begins at their level.
        visit.Game.Drag(visit.Find<VIPSwitchTabItem_Intro>().CurrentSelectedItem!, new Vector2(0, -300));
        visit.Tap<VIPIntroItem>(entry => entry.VIPLV == VIPIntroItem.Rules);
    }

    [Stop("vip.privileges", Moment = Member)]
    private static void Privileges(Visit visit) => visit.Tap("VIP").Tap("@vip.chrome.privileges").See<VIPPrivilegesView>();

    [Stop("vip.lesson")]
    private static void Lesson(Visit visit) => visit.Tap("VIP").See<VIPPack>().Send(ApplicationFacade.FTE_VIP_SHOW_DIALOG).See<VipFteDialog>();

    [Stop("vip.gifts", Moment = Member)]
    private static void Gifts(Visit visit) => visit.Tap("VIP").Tap("GiftTab").See<VIPWeeklyGiftPack>().Film(3);

    [Stop("vip.gifts.locked")]
    private static void LockedGifts(Visit visit) => visit.Tap("VIP").Tap("GiftTab").See<VIPWeeklyGiftPack>();

    [Stop("vip.gifts.card", Moment = Member)]
    private static void CardOfTheMonth(Visit visit) => visit.Tap("VIP").Tap("GiftTab").Tap("ClaimMonthly").See<VIPGetNewCardView>().Film(2.4f);

    [Stop("vip.summon", Moment = Member)]
    private static void Summon(Visit visit) =>
        visit.Given(player => player.Give(Goods.Item(105, 3), Goods.Item(10061, 40))).Tap("VIP").Tap("WheelTab").See<VIPSummon>();

    [Stop("vip.wheel", Moment = Member)]
    private static void Wheel(Visit visit)
    {
        Summon(visit);
        visit.Tap("@vip.summon.open").See<VipSummonDial>();
    }

    [Stop("vip.wheel.won", Moment = Member)]
    private static void Won(Visit visit)
    {
        Wheel(visit);
        visit.Tap("Wheel").Film(9).WaitFor(() => visit.Find<VipSummonDial>().CanReturnBack);
    }

    [Stop("vip.wheel.history", Moment = Member)]
    private static void History(Visit visit)
    {
        visit.Given(player => player.Section<Summoner>().Turns.AddRange(
            [new(82, player.Now - 7200, Goods.Item(10061, 4)), new(17, player.Now - 100_000, Goods.Item(4, 2))]));
        Won(visit);
        visit.Tap("@vip.wheel.return").Tap("@vip.summon.history").See<VipGachaEventItem>();
    }
}
