using Tour.Upgrades;

namespace Game.Tests.Upgrades;

public sealed class WorkshopTour : TourTest<WorkshopStops>;
