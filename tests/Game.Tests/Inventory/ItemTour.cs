using Tour.Inventory;

namespace Game.Tests.Inventory;

public class ItemTour : TourTest<ItemStops>;
