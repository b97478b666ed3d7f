using Tour.Events;

namespace Game.Tests.Events;

public class ZodiacTour : TourTest<ZodiacStops>;
