using Tour.Siege;

namespace Game.Tests.Siege;

public class SiegeTour : TourTest<SiegeStops>;
