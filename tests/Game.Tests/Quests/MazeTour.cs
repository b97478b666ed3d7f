using Tour.Quests;

namespace Game.Tests.Quests;

public class MazeTour : TourTest<MazeStops>;
