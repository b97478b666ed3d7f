using Tour.Quests;

namespace Game.Tests.Quests;

public class DragonTour : TourTest<DragonStops>;
