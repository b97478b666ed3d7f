using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public sealed class SnowTour : TourTest<SnowStops>;
