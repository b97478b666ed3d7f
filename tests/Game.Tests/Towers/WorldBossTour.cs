using Tour.Towers;

namespace Game.Tests.Towers;

public class WorldBossTour : TourTest<WorldBossStops>;
