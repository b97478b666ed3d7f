using Tour.Shop;

namespace Game.Tests.Shop;

public sealed class CounterTour : TourTest<CounterStops>;
