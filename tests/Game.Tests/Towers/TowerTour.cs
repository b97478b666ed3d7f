using Tour.Towers;

namespace Game.Tests.Towers;

public class TowerTour : TourTest<TowerStops>;
