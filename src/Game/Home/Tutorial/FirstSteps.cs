using System.Globalization;

namespace Game.Home.Tutorial;

/// <summary>
/// How far a new player has come with the first stage, and with which clan. This device remembers it, for the server hears of
/// both only at the end.
/// </summary>
internal static class FirstSteps
{
    private const string Place = "ftePlace";
    private const int StoryPages = 3;
    private const int StepsPerPage = 10;

    /// <summary>The last step before the player is at home: a look at one of the clans.</summary>
    private const int ClanDescription = 50;

    public static void Keep(string step)
    {
        Preferences.SetString(Place, string.Create(CultureInfo.InvariantCulture, $"{ApplicationVO.uid} {FTEProxy.factionID} {step}"));
        Preferences.Save();
    }

    public static void Forget() => Preferences.Delete(Place);

    /// <summary>Leads the player to where they were when the game ended; others begin with the story.</summary>
    public static void GoOn()
    {
        (int clan, int step) = Read();
        int page = Math.Max(step / StepsPerPage - 1, 0);
        if (page < StoryPages)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_STORY_BOARD, page);
        else if (step <= ClanDescription)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FACTION);
        else
            GoOnAtHome(clan, step);
    }

    private static void GoOnAtHome(int clan, int step)
    {
        FTEProxy.factionID = clan;
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            FTEProxy.AgreeOnClan(player);
        ProxyManager.GetProxy<FTEProxy>()?.ResumeFirstStage(Utils.IntToString(step));
        ProxyManager.GetProxy<HomeProxy>()?.loadInfo(forceload: false);
    }

    /// <summary>Nothing when somebody else played here last.</summary>
    private static (int Clan, int Step) Read() =>
        Preferences.GetString(Place).Split(' ') is [var player, var clan, var step] && player == ApplicationVO.uid
        && int.TryParse(clan, CultureInfo.InvariantCulture, out int clanID) && int.TryParse(step, CultureInfo.InvariantCulture, out int stepID)
            ? (clanID, stepID)
            : default;
}
