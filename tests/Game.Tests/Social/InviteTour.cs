using Tour.Social;

namespace Game.Tests.Social;

public sealed class InviteTour : TourTest<InviteStops>;
