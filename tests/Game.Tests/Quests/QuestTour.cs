using Tour.Quests;

namespace Game.Tests.Quests;

public class QuestTour : TourTest<QuestStops>;
