using Tour.Events;

namespace Game.Tests.Events;

public class ForestTour : TourTest<ForestStops>;
