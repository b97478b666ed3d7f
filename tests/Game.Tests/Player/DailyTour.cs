using Tour.Players;

namespace Game.Tests.Player;

public class DailyTour : TourTest<DailyStops>;
