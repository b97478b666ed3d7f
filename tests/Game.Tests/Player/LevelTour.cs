using Tour.Players;

namespace Game.Tests.Player;

public class LevelTour : TourTest<LevelStops>;
