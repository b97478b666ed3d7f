using LocalServer.Players;

namespace Tour.Home;

public sealed class OpeningStops
{
    [Stop("opening.story", Player = StartingState.New, GoesHome = false)]
    private static void Story(Visit visit) => visit.Start().See<StoryBoardView>().Tap("Page");

    [Stop("opening.clans", Player = StartingState.New, GoesHome = false)]
    private static void Clans(Visit visit)
    {
        Story(visit);
        while (visit.Game.Find("Page") is { Shown: true })
            visit.Tap("Page");
        visit.See<FactionView>().Wait(3);
    }

    [Stop("opening.clan", Player = StartingState.New, GoesHome = false)]
    internal static void Clan(Visit visit)
    {
        Clans(visit);
        visit.Tap("Clan2").See<FactionDescView>().Wait(5);
    }
}
