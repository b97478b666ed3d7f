using Tour.Quests;

namespace Game.Tests.Quests;

public class ExploreTour : TourTest<ExploreStops>;
