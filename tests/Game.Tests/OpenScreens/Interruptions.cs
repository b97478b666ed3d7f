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
    private static readonly string[] OfSending = ["reqNo", "timeSeq", "sig"];

    /// <summary>What the game asks by itself, however often.</summary>
    private static readonly string[] OwnQuestions = ["UserService.loadInfo", "GameService.updateSeed"];

    /// <summary>The way there empties them, or is open only once.</summary>
    private static readonly string[] UsedUp = ["achievements", "giftbox", "guess", "mail", "replays"];

    /// <summary>Fights follow each other there, whatever the player does.</summary>
    private static readonly string[] RunningOn = ["worldboss.auto"];

    /// <summary>As long as the longest interruption takes.</summary>
    private const float InterruptionSeconds = 3;

    /// <summary>
    /// The stops that VALMOOR_INTERRUPTIONS asks for: "all", or those with one of its words in their names. The tour then only goes there.
    /// </summary>
    private static readonly string[]? Wanted = Environment.GetEnvironmentVariable("VALMOOR_INTERRUPTIONS")?.Split(' ');

    public static bool IsOnTour(string stop, string language) => Wanted == null
        || (ComeTo(stop, language) && Wanted.Any(word => word == "all" || stop.Contains(word, StringComparison.Ordinal)));

    /// <summary>The plain screens, if nothing else was asked for. One language is enough, for the way there is long.</summary>
    public static bool ComeTo(string stop, string language) => language != TextBook.English && (Wanted != null || !stop.Contains('.'));

    public static IEnumerable<string> Find(Visit visit)
    {
        if (RunningOn.Contains(visit.Stop.Name) || Plays.Top == "" || TutorialState.IsOnScreen)
            return [];
        var found = new List<string>();
        OpenScreen.ReadOn();
        visit.Wait(1);
        foreach (var interruption in Interruption.All)
        {
            var before = OpenScreen.Look();
            int asked = visit.Forms.Count();
            interruption.Come(visit);
            found.AddRange(before.ChangesTo(OpenScreen.Look()).Select(change => $"{change.Part}: {change.How}")
                .Concat(AskedTwice(visit.Forms.Skip(asked)))
                .Select(change => $"While it was open came {interruption.Name}: {change}"));
        }

        // Other ways do something there, and find the screen changed the next time.
        if (!visit.Stop.Name.Contains('.') && !UsedUp.Contains(visit.Stop.Name))
            found.AddRange(FindStale(visit));
        return found;
    }

    /// <summary>
    /// The faults without what changes at the stop although nobody interrupts, such as a fight that ends or a dialog that closes after a while.
    /// </summary>
    public static IReadOnlyList<string> LeaveOutOwnChanges(IReadOnlyList<string> faults, string stop, TourOptions options)
    {
        var changing = new HashSet<string>();
        Stop.Find(stop)!.Walk(options with
        {
            WhileOpen = visit =>
            {
                changing.UnionWith(FindChanging(visit));
                return [];
            },
        });
        return [.. faults.Where(fault => !changing.Any(part => fault.Contains($": {part}: ", StringComparison.Ordinal)))];
    }

    private static IEnumerable<string> FindChanging(Visit visit)
    {
        OpenScreen.ReadOn();
        visit.Wait(1);
        foreach (var _ in Interruption.All)
        {
            var before = OpenScreen.Look();
            visit.Wait(InterruptionSeconds);
            foreach ((string part, string _) in before.ChangesTo(OpenScreen.Look()))
                yield return part;
        }
    }

    private static IEnumerable<string> AskedTwice(IEnumerable<NameValueCollection> forms) => forms
        .Where(form => !OwnQuestions.Contains(form["action"]))
        .CountBy(form => string.Join(' ', form.AllKeys.Except(OfSending).Select(key => $"{key}={form[key]}")))
        .Where(form => form.Value > 1)
        .Select(form => $"asked {form.Value} times for {form.Key}");

    private static IEnumerable<string> FindStale(Visit visit)
    {
        string screen = Plays.Top;
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        var told = ScreenTexts.Read();
        visit.GivesNothing = true;
        visit.Return();
        if (screen == ApplicationFacade.MODULE_HOME || !Plays.ComesBackTo(visit.Stop, visit) || Plays.Top != screen)
            return [];
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        return told.StaleSince(told, ScreenTexts.Read()).Select(label => $"{label.Key} {label.Value}");
    }
}
