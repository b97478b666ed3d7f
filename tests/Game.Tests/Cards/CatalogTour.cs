using Tour.Cards;

namespace Game.Tests.Cards;

public class CatalogTour : TourTest<CatalogStops>;
