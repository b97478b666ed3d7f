using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public class CardGameTour : TourTest<CardGameStops>;
