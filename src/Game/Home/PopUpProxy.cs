namespace Game.Home;

/// <summary>
/// Whether a window may open without being asked for, such as an offer or the events. Nobody meets one in their first session or
/// on the way through a quest.
/// </summary>
[StartupModel(94)]
public sealed class PopUpProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "PopUpProxy";

    private const string Shown = "popUp.";

    /// <summary>The first lessons weren't over when the player signed in.</summary>
    private bool isFirstSession = true;

    public static bool IsTime => ProxyManager.GetProxy<PopUpProxy>() is { isFirstSession: false } && !IsOnQuest;

    private static bool IsOnQuest =>
        ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Any(static module => module is QuestingMediator or GVGQuestingMediator) == true;

    /// <summary>Whether this window may open now. It then may not again on the same day.</summary>
    public static bool Take(string window)
    {
        string today = $"{ApplicationVO.uid} {Clock.UtcNow:yyyy-MM-dd}";
        if (!IsTime || Preferences.GetString(Shown + window) == today)
            return false;
        Preferences.SetString(Shown + window, today);
        Preferences.Save();
        return true;
    }

    void IBootModel.SignedIn(UserVO player) => isFirstSession = !TutorialState.AreFirstLessonsOver;
}
