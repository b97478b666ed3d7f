using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class SecretAreaTour : TourTest<SecretAreaStops>;
