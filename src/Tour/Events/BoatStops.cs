namespace Tour.Events;

public sealed class BoatStops
{
    [Stop("magicboat.pick", Moment = "boat.open")]
    private static void Pick(Visit visit)
    {
        FestivalStops.TapIcon(visit, 2).Tap<SingleCard>(slot => slot.mStar == 2).Tap("Max").Wait(2);
    }

    [Stop("magicboat.preview", Moment = "boat.open")]
    private static void Preview(Visit visit)
    {
        Pick(visit);
        visit.Tap("@magicship.preview").See<GachaSummary>().Wait(2);
    }

    [Stop("magicboat", Moment = "boat.open")]
    private static void Sailing(Visit visit)
    {
        Pick(visit);
        visit.Tap("@magicship.one").Tap("@magicship.fuse").See<SingleCard>().Wait(2);
    }

    [Stop("magicboat.collect", Moment = "boat.open")]
    private static void Collect(Visit visit)
    {
        Sailing(visit);
        visit.WaitFor("@magicship.window.02", seconds: 40).Tap<SingleCard>(slot => slot.mStar == 2).See<GetNewCardView>().Wait(3);
    }
}
