using Tour.Players;

namespace Game.Tests.Player;

public sealed class LevelTour : TourTest<LevelStops>;
