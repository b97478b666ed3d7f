using Tour.Inventory;

namespace Game.Tests.Inventory;

public sealed class BackpackTour : TourTest<BackpackStops>;
