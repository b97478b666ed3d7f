using Tour.Inventory;

namespace Game.Tests.Inventory;

public class BackpackTour : TourTest<BackpackStops>;
