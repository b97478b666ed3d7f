using Tour.GuildWar;

namespace Game.Tests.GuildWar.Classes;

public sealed class LeagueWarTour : TourTest<LeagueWarStops>;
