using Tour;

namespace Game.Tests.WildPlay;

/// <summary>
/// Somebody clicks twice where once was meant, or taps on while answers are slow and some are lost. All that asks the server for nothing
/// twice, for the player hasn't seen yet what the first click has brought.
/// </summary>
public class QuickPlayTests
{
    private const string UsualSeeds = "1-4";
    private const int Moves = 10;
    private const int AnswersForATrouble = 10;

    /// <summary>Until then pictures have come in and answers have arrived.</summary>
    private const float RestSeconds = 3;

    /// <summary>What the client sends by itself: notices that came into sight, the steps of a lesson, and what it asks for when an answer was lost.</summary>
    private static readonly string[] unasked = ["BIService.custom", "BIService.fte", "UserService.loadInfo", "ItemService.getItems"];

    public static IEnumerable<TheoryDataRow<int>> Seeds() => Plays.SeedsOr(UsualSeeds);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void ADoubleClickAsksOnce(int seed) => Play(seed, times: 2, framesBetween: 3, isSlow: false);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void ImpatienceAsksOnce(int seed) => Play(seed, times: 10, framesBetween: 12, isSlow: true);

    private static void Play(int seed, int times, int framesBetween, bool isSlow)
    {
        Stop start = Plays.StopOf(seed);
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
                int before = visit.Requests.Count();
                player.TapOn(times, framesBetween);
                IEnumerable<string> asked = visit.Requests.Skip(before).OfType<string>().Where(action => !unasked.Contains(action));
                string[] again = [.. asked.CountBy(action => action).Where(action => action.Value > 1).Select(action => action.Key)];
                Assert.True(again.Length == 0, $"Asked again: {string.Join(", ", again)}\n{player.Story}");
            }
        }
    }
}
