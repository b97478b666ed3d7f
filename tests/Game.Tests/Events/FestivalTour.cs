using Tour.Events;

namespace Game.Tests.Events;

public class FestivalTour : TourTest<FestivalStops>;
