using Tour;

namespace Game.Tests.WildPlay.Openings;

/// <summary>
/// Somebody taps around from a stop of the tour, buys something over its screen, comes back to it, leaves it and opens it again: it must
/// have said before what it says then, and a tap on it must have led to what it leads to then.
/// </summary>
public sealed class FreshPlayTests
{
    private const int Rounds = 3, MostTaps = 6;

    /// <summary>Within this time somebody strikes a boss once more.</summary>
    private const int MomentSeconds = 180;

    private static readonly string[] UsualPlaces =
        ["deck", "worldboss.rewards", "embed", "shop.boat", "daily.quests", "profile.points", "decompose.over"];

    /// <summary>With these seeds somebody looks at a level that they have just reached.</summary>
    private static readonly (string Stop, int Seed)[] UsualTaps = [("vip.rules", 27)];

    public static IEnumerable<TheoryDataRow<string, int>> Games() => Plays.StopsOr(UsualPlaces.Select((place, seed) => (place, seed)));

    public static IEnumerable<TheoryDataRow<string, int>> Taps() => Plays.StopsOr(UsualTaps);

    [Theory]
    [MemberData(nameof(Games))]
    public void AScreenSaysWhatItSaysAfresh(string place, int seed) => Check(place, seed, CompareTexts);

    [Theory]
    [MemberData(nameof(Taps))]
    public void ATapLeadsWhereItLeadsAfresh(string place, int seed) => Check(place, seed, CompareTaps);

    private static void Check(string place, int seed, Action<OpenedScreen, bool, Dictionary<string, string>> compare)
    {
        var stale = Play(isIdle: false);
        // What also differs when the player does nothing comes from others, or from chance.
        if (stale.Count > 0)
            stale = stale.ExceptBy(Play(isIdle: true).Keys, label => label.Key).ToDictionary();
        Assert.True(stale.Count == 0, string.Join('\n', stale.Select(label => $"{label.Key} {label.Value}")));

        Dictionary<string, string> Play(bool isIdle)
        {
            var start = Stop.Find(place)!;
            var found = new Dictionary<string, string>();
            Plays.Hold(start, visit =>
            {
                start.Way(visit);
                if (!start.Plan.GoesHome || Plays.Top is "" or ApplicationFacade.MODULE_HOME)
                    return;
                visit.GivesNothing = true;
                var screen = new OpenedScreen(start, visit, new Random(seed));
                compare(screen, isIdle, found);
                visit.LeaveBy(new WayHome(visit, screen.Player).Walk);
            });
            return found;
        }
    }

    private static void CompareTexts(OpenedScreen screen, bool isIdle, Dictionary<string, string> stale)
    {
        int taps = isIdle ? 0 : screen.Luck.Next(1, MostTaps);
        // What the first opening marks as seen is seen from the second on.
        var before = screen.OpenAgain();
        for (int round = 0; round < Rounds && before != null; round++)
        {
            int asked = screen.Visit.Requests.Count();
            // At first something is only bought.
            for (int i = 0; i < taps && round > 0; i++)
                screen.Player.TapSomething();
            if (taps > 0 && screen.IsOnTop)
                screen.VisitShop(buys: true);
            var told = screen.Leave();
            string[] requests = [.. screen.Visit.Requests.Skip(asked).OfType<string>()];
            var afresh = told == null ? null : screen.Open();
            if (told == null || afresh == null)
                return;
            IReadOnlyDictionary<string, string> found = told.StaleSince(before, afresh);
            // Where nobody has done anything, every change counts.
            if (found.Count > 0 && taps > 0)
            {
                screen.Visit.Wait(MomentSeconds);
                if (screen.OpenAgain() is not { } later)
                    return;
                // What has changed again by then does so without the player.
                found = found.Where(label => later.Texts.SaysTheSame(label.Key, afresh.Texts)).ToDictionary();
                afresh = later;
            }

            foreach ((string label, string texts) in found)
                stale[label] = $"{texts}\n{screen.Player.Story}\nand sent: {string.Join(", ", requests)}";
            before = afresh;
        }
    }

    private static void CompareTaps(OpenedScreen screen, bool isIdle, Dictionary<string, string> stale)
    {
        (string Path, int Place) pressed = ("", 0);
        screen.Player.Pressing += thing => pressed = (thing.Object.Path, Like(thing.Object.Path).IndexOf(thing));
        for (int round = 0; round < Rounds && screen.OpenAgain() != null; round++)
        {
            screen.VisitShop(buys: !isIdle);
            if (!screen.Return())
                return;
            screen.Player.TapSomething();
            (string top, var target) = (Plays.Top, pressed);
            var told = screen.Read();
            if (TapAfresh() is not { } afresh)
                continue;
            var found = told.StaleSince(told, afresh);
            // What has changed again by then does so without the player.
            var later = found.Count > 0 && !isIdle ? TapAfresh() : afresh;
            foreach ((string label, string texts) in found.Where(label => later?.Texts.SaysTheSame(label.Key, afresh.Texts) == true))
                stale[label] = $"{texts}\n{screen.Player.Story}";

            Look? TapAfresh()
            {
                if (screen.OpenAgain() == null || Like(target.Path).ElementAtOrDefault(target.Place) is not { } same
                    || !screen.Visit.Game.CanTouch(same.Object))
                    return null;
                screen.Visit.Game.Tap(same);
                var look = screen.Read();
                return Plays.Top == top ? look : null;
            }
        }

        static List<TouchBox> Like(string path) => World.Root.GetAll<TouchBox>().FindAll(box => box.Object.Path == path);
    }
}
