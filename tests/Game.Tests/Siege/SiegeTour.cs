using Tour.Siege;

namespace Game.Tests.Siege;

public sealed class SiegeTour : TourTest<SiegeStops>;
