using Tour.Battle;

namespace Game.Tests.Battle;

public class PartyFightTour : TourTest<PartyFightStops>;
