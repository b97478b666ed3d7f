using Tour.Vip;

namespace Game.Tests.Vip;

public sealed class VipTour : TourTest<VipStops>;
