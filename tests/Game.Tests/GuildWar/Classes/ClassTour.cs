using Tour.GuildWar;

namespace Game.Tests.GuildWar.Classes;

public sealed class ClassTour : TourTest<ClassStops>;
