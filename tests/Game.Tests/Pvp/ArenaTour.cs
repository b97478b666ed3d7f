using Tour.Pvp;

namespace Game.Tests.Pvp;

public class ArenaTour : TourTest<ArenaStops>;
