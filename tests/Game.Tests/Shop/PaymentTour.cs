using Tour.Shop;

namespace Game.Tests.Shop;

public sealed class PaymentTour : TourTest<PaymentStops>;
