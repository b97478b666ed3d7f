using Tour.Pvp;

namespace Game.Tests.Pvp;

public sealed class RankingTour : TourTest<RankingStops>;
