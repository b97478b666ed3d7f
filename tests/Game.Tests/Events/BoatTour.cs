using Tour.Events;

namespace Game.Tests.Events;

public class BoatTour : TourTest<BoatStops>;
