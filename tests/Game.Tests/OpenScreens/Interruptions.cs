using System.Collections.Specialized;
using Game.Tests.WildPlay;
using LocalServer.World;
using Tour;

namespace Game.Tests.OpenScreens;

/// <summary>
/// Things happen while a screen is open that its reader hasn't asked for. It stays as they have left it, and says what it says when it is
/// opened afresh.
/// </summary>
internal static class Interruptions
{
    /// <summary>What a request says about its sending.</summary>
    private static readonly string[] ofSending = ["reqNo", "timeSeq", "sig"];

    /// <summary>What the game asks by itself, however often.</summary>
    private static readonly string[] ownQuestions = ["UserService.loadInfo", "GameService.updateSeed"];

    /// <summary>The way there empties them, or is open only once.</summary>
    private static readonly string[] usedUp = ["achievements", "giftbox", "guess", "mail", "replays"];

    /// <summary>Longer than all interruptions take together.</summary>
    private const float RestSeconds = 12;

    private const int MostRests = 3;

    /// <summary>The stops that VALMOOR_INTERRUPTIONS asks for: "all", or those with one of its words in their names. The tour then only goes there.</summary>
    private static readonly string[]? wanted = Environment.GetEnvironmentVariable("VALMOOR_INTERRUPTIONS")?.Split(' ');

    public static bool IsOnTour(string stop) => wanted?.Any(word => word == "all" || stop.Contains(word, StringComparison.Ordinal)) ?? true;

    /// <summary>The plain screens, if nothing else was asked for. One language is enough, for the way there is long.</summary>
    public static bool ComeTo(string stop, string language) => language != TextBook.English && (wanted != null || !stop.Contains('.'));

    public static IEnumerable<string> Find(Visit visit)
    {
        if (Plays.Top == "" || TutorialState.IsOnScreen || !ComesToRest(visit))
            return [];
        List<string> found = [];
        foreach (Interruption interruption in Interruption.All)
        {
            OpenScreen before = OpenScreen.Look();
            int asked = visit.Forms.Count();
            interruption.Come(visit);
            found.AddRange(before.ChangesTo(OpenScreen.Look())
                .Concat(AskedTwice(visit.Forms.Skip(asked)))
                .Select(change => $"While it was open came {interruption.Name}: {change}"));
        }

        // Other ways do something there, and find the screen changed the next time.
        if (!visit.Stop.Name.Contains('.') && !usedUp.Contains(visit.Stop.Name))
            found.AddRange(FindStale(visit));
        return found;
    }

    /// <summary>False where something opens and closes by itself again and again, such as fights that follow each other.</summary>
    private static bool ComesToRest(Visit visit)
    {
        for (int i = 0; i < MostRests; i++)
        {
            OpenScreen.ReadOn();
            visit.Wait(1);
            OpenScreen before = OpenScreen.Look();
            visit.Wait(RestSeconds);
            if (!before.ChangesTo(OpenScreen.Look()).Any())
                return true;
        }

        return false;
    }

    private static IEnumerable<string> AskedTwice(IEnumerable<NameValueCollection> forms) => forms
        .Where(form => !ownQuestions.Contains(form["action"]))
        .CountBy(form => string.Join(' ', form.AllKeys.Except(ofSending).Select(key => $"{key}={form[key]}")))
        .Where(form => form.Value > 1)
        .Select(form => $"asked {form.Value} times for {form.Key}");

    private static IEnumerable<string> FindStale(Visit visit)
    {
        string screen = Plays.Top;
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        ScreenTexts told = ScreenTexts.Read();
        visit.GivesNothing = true;
        visit.Return();
        if (screen == ApplicationFacade.MODULE_HOME || !Plays.ComesBackTo(visit.Stop, visit) || Plays.Top != screen)
            return [];
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        return told.StaleSince(told, ScreenTexts.Read()).Select(label => $"{label.Key} {label.Value}");
    }
}
