using Tour.Upgrades;

namespace Game.Tests.Upgrades;

public class PrayerTour : TourTest<PrayerStops>;
