using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class DragonTour : TourTest<DragonStops>;
