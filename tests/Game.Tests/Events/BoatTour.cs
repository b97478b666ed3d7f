using Tour.Events;

namespace Game.Tests.Events;

public sealed class BoatTour : TourTest<BoatStops>;
