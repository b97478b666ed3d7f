using Tour.Social;

namespace Game.Tests.Social;

public sealed class ChatTour : TourTest<ChatStops>;
