using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public class LuckTour : TourTest<LuckStops>;
