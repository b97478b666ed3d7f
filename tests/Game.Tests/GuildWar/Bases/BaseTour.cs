using Tour.GuildWar;

namespace Game.Tests.GuildWar.Bases;

public sealed class BaseTour : TourTest<BaseStops>;
