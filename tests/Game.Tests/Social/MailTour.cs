using Tour.Social;

namespace Game.Tests.Social;

public class MailTour : TourTest<MailStops>;
