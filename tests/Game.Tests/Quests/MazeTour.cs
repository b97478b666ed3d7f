using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class MazeTour : TourTest<MazeStops>;
