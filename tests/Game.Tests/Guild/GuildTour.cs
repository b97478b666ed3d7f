using Tour.Guild;

namespace Game.Tests.Guild;

public sealed class GuildTour : TourTest<GuildStops>;
