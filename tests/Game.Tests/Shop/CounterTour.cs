using Tour.Shop;

namespace Game.Tests.Shop;

public class CounterTour : TourTest<CounterStops>;
