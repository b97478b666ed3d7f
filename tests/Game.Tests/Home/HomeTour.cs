using Tour.Home;

namespace Game.Tests.Home;

public sealed class HomeTour : TourTest<HomeStops>;
