using Tour.GuildWar;

namespace Game.Tests.GuildWar.Classes;

public class LeagueWarTour : TourTest<LeagueWarStops>;
