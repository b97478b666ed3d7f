using Tour.Pvp;

namespace Game.Tests.Pvp;

public class DuelTour : TourTest<DuelStops>;
