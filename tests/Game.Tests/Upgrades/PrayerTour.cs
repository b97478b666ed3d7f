using Tour.Upgrades;

namespace Game.Tests.Upgrades;

public sealed class PrayerTour : TourTest<PrayerStops>;
