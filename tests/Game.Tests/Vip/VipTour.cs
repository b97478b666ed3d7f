using Tour.Vip;

namespace Game.Tests.Vip;

public class VipTour : TourTest<VipStops>;
