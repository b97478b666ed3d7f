using Tour.Players;

namespace Game.Tests.Player;

public class ProfileTour : TourTest<ProfileStops>;
