using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public class SnowTour : TourTest<SnowStops>;
