using Tour.Battle;

namespace Game.Tests.Battle;

public class BossFightTour : TourTest<BossFightStops>;
