using Tour.Events;

namespace Game.Tests.Events;

public sealed class DonationTour : TourTest<DonationStops>;
