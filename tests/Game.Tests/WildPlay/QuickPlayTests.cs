using System.Collections.Concurrent;
using System.Collections.Specialized;
using System.Numerics;
using Game.Tests.WildPlay.Prices;
using Tour;

namespace Game.Tests.WildPlay;

/// <summary>
/// Somebody clicks twice where once was meant, or taps on while answers are slow and some are lost. All that asks the server for nothing
/// twice, for the player hasn't seen yet what the first click has brought. For the same reason whoever taps on and on at one spot pays for nothing
/// that has come there meanwhile.
/// </summary>
public sealed class QuickPlayTests
{
    private const string UsualSeeds = "1-4";
    private const int Moves = 10;
    private const int AnswersForATrouble = 10;

    /// <summary>Until then pictures have come in and answers have arrived.</summary>
    private const float RestSeconds = 3;

    /// <summary>
    /// What the client sends by itself: notices that came into sight, the steps of a lesson, and what it asks for when an answer was lost.
    /// </summary>
    private static readonly string[] Unasked = ["BIService.custom", "BIService.fte", "UserService.loadInfo", "ItemService.getItems"];

    /// <summary>They cost stamina, which comes back. So whoever taps on walks on, whatever the road has shown meanwhile.</summary>
    private static readonly string[] Steps = ["QuestService.move", "CityEventService.move", "WorldBossService.move"];

    public static IEnumerable<TheoryDataRow<int>> Seeds() => Plays.SeedsOr(UsualSeeds);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void ADoubleClickAsksOnce(int seed) => Play(seed, (visit, player, _) => AskOnce(visit, player, times: 2, framesBetween: 3));

    [Theory]
    [MemberData(nameof(Seeds))]
    public void ImpatienceAsksOnce(int seed) =>
        Play(seed, static (visit, player, _) => AskOnce(visit, player, times: 10, framesBetween: 12), isSlow: true);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void WhoTapsOnPaysOnlyForWhatLayThereFromTheBeginning(int seed)
    {
        var unseen = new ConcurrentQueue<string>();
        var spot = new Spot();
        Play(seed, (visit, player, luck) =>
        {
            if (Web.Transport is not Till)
                Web.Transport = new Till(visit, Web.Transport, Note);
            spot = new Spot();
            player.TapOn(times: 14, framesBetween: luck.Next(3, 17), HasPrice, spot.Look);
            Assert.True(unseen.IsEmpty, $"Paid unseen: {string.Join(", ", unseen)}\n{player.Story}");
        });

        void Note(Till.Change change)
        {
            if (change.Count < 0 && spot.IsNew && !Steps.Contains(change.Action))
                unseen.Enqueue($"{-change.Count} of {change.Kind} by {change.Action}");
        }
    }

    private static void AskOnce(Visit visit, WildPlayer player, int times, int framesBetween)
    {
        // Whoever agrees to try again sends the same request, by its number.
        var requests = visit.Forms.DistinctBy(form => form["reqNo"]);
        int before = requests.Count();
        player.TapOn(times, framesBetween);
        var asked = requests.Skip(before).Where(form => !Unasked.Contains(form["action"])).Select(QuestionOf);
        string[] again = [.. asked.CountBy(question => question).Where(question => question.Value > 1).Select(question => question.Key)];
        Assert.True(again.Length == 0, $"Asked again: {string.Join(", ", again)}\n{player.Story}");
    }

    /// <summary>An empty lair leads on to the next quest by itself.</summary>
    private static string QuestionOf(NameValueCollection form) =>
        form["action"] == "QuestService.enter" ? $"{form["action"]} {form["id"]}" : form["action"] ?? "";

    private static void Play(int seed, Action<Visit, WildPlayer, Random> move, bool isSlow = false)
    {
        var start = Plays.StopOf(seed);
        Plays.Hold(start, Play);

        void Play(Visit visit)
        {
            start.Way(visit);
            if (string.IsNullOrEmpty(ApplicationVO.uid))
                return;
            var luck = new Random(seed);
            var player = new WildPlayer(visit.Game, luck);
            visit.LeaveBy(() =>
            {
                Plays.Calm(visit);
                new WayHome(visit, player).Walk();
            });
            using var window = new PlayersWindow(visit.Game);
            if (isSlow)
            {
                visit.Server.Trouble.Happen(new Random(luck.Next()), AnswersForATrouble);
                visit.Server.Trouble.BeSlow(TimeSpan.FromSeconds(1));
            }

            for (int i = 0; i < Moves; i++)
            {
                visit.Wait(RestSeconds);
                move(visit, player, luck);
            }
        }
    }

    /// <summary>A number stands on it, or it answers a question.</summary>
    private static bool HasPrice(TouchBox box) =>
        box.Object.Name == "Ok"
            || (box.Object.GetAll<Label>().Any(static label => label.Text.Any(char.IsDigit)) && box.GetInParents<TopStatusBar>() == null);

    /// <summary>Where somebody taps on and on.</summary>
    private sealed class Spot
    {
        private string? atFirst;

        /// <summary>Something else has come there since the first tap.</summary>
        public bool IsNew { get; private set; }

        public void Look(Vector2 point)
        {
            // A tap that reaches nothing pays nothing, though the first may be paid for only then.
            if (Pointer.HitTest(point) is not { } thing)
                return;
            string now = $"{thing.Name} {string.Join(' ', WordsBeside(thing))}";
            atFirst ??= now;
            IsNew |= now != atFirst;
        }

        /// <summary>Count-downs go on and don't count.</summary>
        private static IEnumerable<string> WordsBeside(ViewObject thing) =>
            (thing.Parent ?? thing).GetAll<Label>().Select(static label => label.Text).Where(static text => !text.Contains(':'));
    }
}
