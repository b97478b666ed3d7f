using Tour.Towers;

namespace Game.Tests.Towers;

public sealed class TowerTour : TourTest<TowerStops>;
