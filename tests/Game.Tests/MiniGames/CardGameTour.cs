using Tour.MiniGames;

namespace Game.Tests.MiniGames;

public sealed class CardGameTour : TourTest<CardGameStops>;
