using Tour.Guild;

namespace Game.Tests.Guild;

public class RaidTour : TourTest<RaidStops>;
