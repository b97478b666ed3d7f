using Tour.GuildWar;

namespace Game.Tests.GuildWar.Bases;

public class BaseTour : TourTest<BaseStops>;
