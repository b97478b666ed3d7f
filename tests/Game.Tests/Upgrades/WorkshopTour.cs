using Tour.Upgrades;

namespace Game.Tests.Upgrades;

public class WorkshopTour : TourTest<WorkshopStops>;
