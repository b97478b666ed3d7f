using Tour.Players;

namespace Game.Tests.Player;

public sealed class DailyTour : TourTest<DailyStops>;
