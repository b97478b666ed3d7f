using Tour.Pvp;

namespace Game.Tests.Pvp;

public class RankingTour : TourTest<RankingStops>;
