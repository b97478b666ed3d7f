using Tour.Pvp;

namespace Game.Tests.Pvp;

public sealed class DuelTour : TourTest<DuelStops>;
