using Tour.Quests;

namespace Game.Tests.Quests;

public class CityEventTour : TourTest<CityEventStops>;
