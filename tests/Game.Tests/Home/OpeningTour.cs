using Tour.Home;

namespace Game.Tests.Home;

public sealed class OpeningTour : TourTest<OpeningStops>;
