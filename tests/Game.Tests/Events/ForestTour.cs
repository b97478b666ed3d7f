using Tour.Events;

namespace Game.Tests.Events;

public sealed class ForestTour : TourTest<ForestStops>;
