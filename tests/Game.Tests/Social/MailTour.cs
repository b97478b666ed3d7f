using Tour.Social;

namespace Game.Tests.Social;

public sealed class MailTour : TourTest<MailStops>;
