namespace Tour.Events;

public sealed class DonationStops
{
    [Stop("donation.choose", Moment = "donation.open")]
    private static void Choose(Visit visit) => Open(visit).Tap("Place").Tap<PrayerCard>().Wait(1);

    [Stop("donation.stand", Moment = "donation.open")]
    private static void Donate(Visit visit)
    {
        Choose(visit);
        visit.Tap("Choose").Tap("@common.ok").WaitFor("90").Wait(1).Tap(() => visit.Find<DonateCardsModule>().donateCard[0].Object.FindDeep("Pay")!);
        visit.Tap("@common.ok").WaitFor("1 / 10").Wait(1);
    }

    [Stop("donation.closed", Moment = "donation.repair")]
    private static Visit Closed(Visit visit) => Open(visit).Wait(1);

    [Stop("donation.repair", Moment = "donation.repair")]
    private static void Repair(Visit visit) =>
        Closed(visit).Menu(DonateCardsMediator.REFUND_CARD).See<DonateRepairView>().Wait(1).Tap("Refund").Tap("@common.ok").Wait(2);

    private static Visit Open(Visit visit) => FestivalStops.TapIcon(visit, 1).See<DonateCardsModule>();
}
