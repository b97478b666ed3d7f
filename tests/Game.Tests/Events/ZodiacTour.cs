using Tour.Events;

namespace Game.Tests.Events;

public sealed class ZodiacTour : TourTest<ZodiacStops>;
