using Tour.GuildWar;

namespace Game.Tests.GuildWar.Classes;

public class ClassTour : TourTest<ClassStops>;
