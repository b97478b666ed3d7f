namespace Game.Server;

/// <summary>After a lost answer the server may know of gold and items that the player doesn't see yet.</summary>
public partial class ServerProxy
{
    /// <summary>Seconds between two attempts, so that a broken line isn't flooded.</summary>
    private const float CatchUpPause = 3;

    private const float Patience = 20;

    private bool isBehind;

    /// <summary>Soon loads the player and the items again, and goes on trying until both have come.</summary>
    internal void CatchUp()
    {
        if (isBehind || string.IsNullOrEmpty(ApplicationVO.loginToken))
            return;
        isBehind = true;
        MainContainer.instance?.CallLater(LoadAgain, CatchUpPause);
    }

    private void LoadAgain()
    {
        isBehind = false;
        if (TutorialState.AnswersForServer)
        {
            // The tutorial would answer in the server's place.
            CatchUp();
            return;
        }

        Ask<LoadInfoVO>(
            "UserService.loadInfo",
            new() { ["checkList"] = "0", ["firstLoad"] = "0" },
            _ => LoadItems(),
            refused: _ => LoadItems(),
            timeLimit: Patience,
            inBackground: true);
    }

    /// <summary>Not at once with the player, or one answer could overtake the other and everything would begin again.</summary>
    private static void LoadItems() => CommonProxyProvider.ItemProxy?.LoadAgain(Patience);
}
