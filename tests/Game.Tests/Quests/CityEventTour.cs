using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class CityEventTour : TourTest<CityEventStops>;
