using Tour.Vip;

namespace Game.Tests.Vip;

public class SummonTour : TourTest<SummonStops>;
