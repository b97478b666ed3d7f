using Tour.Pvp;

namespace Game.Tests.Pvp;

public sealed class ArenaTour : TourTest<ArenaStops>;
