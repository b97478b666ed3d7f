using Tour.Home;

namespace Game.Tests.Home;

public class OpeningTour : TourTest<OpeningStops>;
