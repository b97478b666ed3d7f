using Tour.Inventory;

namespace Game.Tests.Inventory.Equipment;

public class EquipmentTour : TourTest<EquipmentStops>;
