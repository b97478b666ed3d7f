using Tour.Login;

namespace Game.Tests.Login;

public class LoginTour : TourTest<LoginStops>;
