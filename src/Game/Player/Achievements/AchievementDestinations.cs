namespace Game.Player.Achievements;

[Destinations]
internal static class AchievementDestinations
{
    /// <summary>The list opens with its data.</summary>
    [GoTo(ApplicationFacade.MODULE_ACHIEVEMENT)]
    private static void Enter() => ProxyManager.GetProxy<AchievementProxy>()?.GetAchievements();
}
