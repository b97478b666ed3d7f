using Tour.Inventory;

namespace Game.Tests.Inventory;

public sealed class RewardTour : TourTest<RewardStops>;
