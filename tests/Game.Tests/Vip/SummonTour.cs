using Tour.Vip;

namespace Game.Tests.Vip;

public sealed class SummonTour : TourTest<SummonStops>;
