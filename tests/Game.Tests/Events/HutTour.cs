using Tour.Events;

namespace Game.Tests.Events;

public class HutTour : TourTest<HutStops>;
