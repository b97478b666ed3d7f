using Tour.Players;

namespace Game.Tests.Player;

public sealed class ProfileTour : TourTest<ProfileStops>;
