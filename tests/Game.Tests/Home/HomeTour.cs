using Tour.Home;

namespace Game.Tests.Home;

public class HomeTour : TourTest<HomeStops>;
