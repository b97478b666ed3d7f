using Tour.Battle;

namespace Game.Tests.Battle;

public sealed class PartyFightTour : TourTest<PartyFightStops>;
