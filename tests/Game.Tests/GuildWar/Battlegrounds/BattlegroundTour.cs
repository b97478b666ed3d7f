using Tour.GuildWar;

namespace Game.Tests.GuildWar.Battlegrounds;

public class BattlegroundTour : TourTest<BattlegroundStops>;
