using Tour.Decks;

namespace Game.Tests.Decks;

public class DeckTour : TourTest<DeckStops>;
