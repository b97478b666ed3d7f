using Tour.Events;

namespace Game.Tests.Events;

public sealed class FestivalTour : TourTest<FestivalStops>;
