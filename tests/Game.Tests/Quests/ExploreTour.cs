using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class ExploreTour : TourTest<ExploreStops>;
