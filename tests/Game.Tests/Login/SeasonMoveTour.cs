using Tour.Login;

namespace Game.Tests.Login;

public class SeasonMoveTour : TourTest<SeasonMoveStops>;
