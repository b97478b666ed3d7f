using Tour.Events;

namespace Game.Tests.Events;

public sealed class HutTour : TourTest<HutStops>;
