using Tour.Towers;

namespace Game.Tests.Towers;

public sealed class WorldBossTour : TourTest<WorldBossStops>;
