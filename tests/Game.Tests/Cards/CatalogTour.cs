using Tour.Cards;

namespace Game.Tests.Cards;

public sealed class CatalogTour : TourTest<CatalogStops>;
