using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class QuestTour : TourTest<QuestStops>;
