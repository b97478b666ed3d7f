using Tour.Decks;

namespace Game.Tests.Decks;

public sealed class DeckTour : TourTest<DeckStops>;
