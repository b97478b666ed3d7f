using Tour.Battle;

namespace Game.Tests.Battle;

public sealed class BossFightTour : TourTest<BossFightStops>;
