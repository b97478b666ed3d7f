using LocalServer.Upgrades;

namespace Tour.Upgrades;

public sealed class PrayerStops
{
    [Stop("prayer")]
    private static void Chapel(Visit visit) => visit.Tap("Prayer").See<CardPrayerView>();

    [Stop("prayer.cards")]
    private static void Cards(Visit visit) => visit.Tap("Prayer").Tap("PrayedCard").Tap<PrayerCard>(_ => true).See<PrayerCardsView>();

    [Stop("prayer.candles", Moment = "prayer.running")]
    private static void Candles(Visit visit) => visit.Tap("Prayer").WaitFor("3 / 5");

    [Stop("prayer.members", Moment = "prayer.running")]
    private static void Members(Visit visit) => visit.Tap("Prayer").Tap("Invite").See<MembersItemView>();

    [Stop("prayer.ask", Moment = "prayer.running")]
    private static void Ask(Visit visit) => visit.Tap("Prayer").Tap("Invite").See<MembersItemView>().Tap("Ask").WaitFor("@common.cancel").Wait(0.5f);

    [Stop("prayer.reward", Moment = "prayer.running")]
    private static void Reward(Visit visit) =>
        visit.Given(player => player.Section<CardPrayer>().Lit = 5).Tap("Prayer").WaitFor("5 / 5").Tap("Collect").Wait(2);
}
