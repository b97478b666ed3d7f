using Tour.Guild;

namespace Game.Tests.Guild;

public sealed class RaidTour : TourTest<RaidStops>;
