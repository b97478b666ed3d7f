using Tour.Pvp;

namespace Game.Tests.Pvp;

public class LeagueTour : TourTest<LeagueStops>;
