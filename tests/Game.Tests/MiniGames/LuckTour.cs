using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public sealed class LuckTour : TourTest<LuckStops>;
