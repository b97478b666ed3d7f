using Tour.Login;

namespace Game.Tests.Login;

public sealed class SeasonMoveTour : TourTest<SeasonMoveStops>;
