using Tour.GuildWar;

namespace Game.Tests.GuildWar.Battlegrounds;

public sealed class BattlegroundTour : TourTest<BattlegroundStops>;
