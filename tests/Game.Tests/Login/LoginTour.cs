using Tour.Login;

namespace Game.Tests.Login;

public sealed class LoginTour : TourTest<LoginStops>;
