namespace Tour.Events;

public sealed class HutStops
{
    [Stop("hut", Moment = "alchemy")]
    public static void Enter(Visit visit) => visit.Tap<HomeEventInfo>(icon => icon.eventInfo?.eventType == 4).See<AlchemyView>().Wait(1.5f);

    [Stop("hut.composed", Moment = "alchemy")]
    private static void Composed(Visit visit)
    {
        Enter(visit);
        visit.Tap(() => visit.Find<AlchemyFormulaView>().m_composeButton).OpenGift().WaitFor("@gift.tap.close");
    }
}
