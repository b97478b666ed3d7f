using Tour.Pvp;

namespace Game.Tests.Pvp;

public sealed class LeagueTour : TourTest<LeagueStops>;
