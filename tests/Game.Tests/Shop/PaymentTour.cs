using Tour.Shop;

namespace Game.Tests.Shop;

public class PaymentTour : TourTest<PaymentStops>;
