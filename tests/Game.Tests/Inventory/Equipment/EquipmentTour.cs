using Tour.Inventory;

namespace Game.Tests.Inventory.Equipment;

public sealed class EquipmentTour : TourTest<EquipmentStops>;
