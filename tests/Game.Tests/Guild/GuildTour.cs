using Tour.Guild;

namespace Game.Tests.Guild;

public class GuildTour : TourTest<GuildStops>;
