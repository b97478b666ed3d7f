using Tour.Social;

namespace Game.Tests.Social;

public class InviteTour : TourTest<InviteStops>;
