using Tour.Social;

namespace Game.Tests.Social;

public class ChatTour : TourTest<ChatStops>;
