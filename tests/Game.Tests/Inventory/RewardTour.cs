using Tour.Inventory;

namespace Game.Tests.Inventory;

public class RewardTour : TourTest<RewardStops>;
