namespace Tour.MiniGames;

/// <summary>The games of pure luck: slot machine, prize wheel and scratch cards.</summary>
public sealed class LuckStops
{
    private static readonly Vector2 Pull = new(0, -160);

    [Stop("slots", Moment = "slotMachine")]
    private static void Slots(Visit visit) =>
        visit.Tap(() => visit.Find<HomePanelView>().Go_slotMachine).See<SlotMachineView>().Wait(3.5f);

    [Stop("slots.spin", Moment = "slotMachine")]
    private static void Spin(Visit visit)
    {
        Slots(visit);
        visit.Drag("Lever", Pull).Film(5).WaitFor(() => visit.Find<SlotMachineView>().rollState == SlotMachineView.RollState.STANDBY).Wait(1.5f);
    }

    [Stop("slots.rules", Moment = "slotMachine")]
    private static void Rules(Visit visit)
    {
        Slots(visit);
        visit.Tap("Rules").WaitFor("x100").Wait(1);
    }

    [Stop("slots.chips", Moment = "slotMachine")]
    private static void Chips(Visit visit)
    {
        Slots(visit);
        visit.Tap("Chips").See<BuyMultiItemView>();
    }

    [Stop("slots.prizes", Moment = "slotMachine")]
    private static void Prizes(Visit visit)
    {
        Slots(visit);
        visit.Tap("Prizes").See<ShopView>().Wait(1);
    }

    [Stop("prizewheel", Moment = "wheel")]
    private static void Wheel(Visit visit) => visit.Tap<HomeEventInfo>(icon => icon.eventInfo?.eventType == 9).See<PrizeWheelView>();

    [Stop("prizewheel.won", Moment = "wheel")]
    private static void WheelWon(Visit visit)
    {
        Wheel(visit);
        visit.Tap("Spin").Film(4).Wait(6);
    }

    [Stop("scratch", Moment = "scratch")]
    private static void Scratch(Visit visit) => visit.Tap<HomeEventInfo>(icon => icon.eventInfo?.eventType == 6).See<ScratchCardsModule>().Wait(1);

    [Stop("scratch.all", Moment = "scratch")]
    private static void ScratchAll(Visit visit)
    {
        Scratch(visit);
        visit.Tap("@cardScratch.all").WaitFor("@common.ok").Wait(1);
    }

    [Stop("scratch.cell", Moment = "scratch")]
    private static void ScratchCell(Visit visit)
    {
        Scratch(visit);
        visit.Tap<ScratchCardCell>(cell => cell.Index == 1).Tap("@common.ok").See<DropItemView>().Wait(0.5f);
    }
}
