using Tour.Events;

namespace Game.Tests.Events;

public class DonationTour : TourTest<DonationStops>;
