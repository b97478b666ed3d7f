using Tour.Inventory;

namespace Game.Tests.Inventory;

public sealed class ItemTour : TourTest<ItemStops>;
