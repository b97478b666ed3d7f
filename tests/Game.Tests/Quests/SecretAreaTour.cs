using Tour.Quests;

namespace Game.Tests.Quests;

public class SecretAreaTour : TourTest<SecretAreaStops>;
