namespace LocalServer.Events.Surveys;

/// <summary>A few questions, once, for a player who comes back after some days away. Each answer pays.</summary>
public sealed class Survey
{
    public const int DaysAway = 3;

    private const int First = 1;
    private const int None = 0;
    private const int LongestText = 200;

    /// <summary>The gems of each question, and the question that each of its answers leads to. The client has the same tree.</summary>
    private static readonly Dictionary<int, (int Gems, int[] Next)> Questions = new()
    {
        [1] = (20, [5, 2]),
        [2] = (30, [None, 3, None, 4]),
        [3] = (50, [None]),
        [4] = (50, [None]),
        [5] = (80, [None]),
    };

    /// <summary>The day of the last sign-in; 0 before the first.</summary>
    public long LastDay { get; set; }

    public bool WasOffered { get; set; }

    /// <summary>The question that waits.</summary>
    public int Due { get; set; }

    public List<Answer> Answers { get; set; } = [];

    [Action("UserService.subSurvey", DuringHumanCheck = true)]
    public static void Submit(Request request, JsonObject reply)
    {
        var survey = request.Player.Section<Survey>();
        Refusal.Unless(survey.Due != None && request.Int("qId") == survey.Due, ErrorCode.AlreadyClaimed);
        var (gems, next) = Questions[survey.Due];
        int choice = request.Int("ans", least: 1, most: next.Length);
        survey.Answers.Add(new Answer(survey.Due, choice, request.TextOr("qInfo", "", LongestText)));
        survey.Due = next[choice - 1];
        request.Player.Give(Goods.Gems(gems));
    }

    [Hears(Deed.SignedIn)]
    public static void Welcome(Player player, Done done)
    {
        var survey = player.Section<Survey>();
        if (!survey.WasOffered && survey.LastDay > 0 && player.Today - survey.LastDay >= DaysAway && player.HasUnlocked(Feature.Events))
            (survey.WasOffered, survey.Due) = (true, First);
        survey.LastDay = player.Today;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddToInfo(Player player, JsonObject info) => info["isSurvey"] = player.Section<Survey>().Due != None;

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => home["qId"] = player.Section<Survey>().Due;

    /// <summary>A player who is put into a state has been asked before.</summary>
    [StartsWith(StartingState.Settled)]
    public static void Skip(Player player) => player.Section<Survey>().WasOffered = true;

    [Moment("survey")]
    public static void ComeBack(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Events));
        journey.Do(player =>
        {
            var survey = player.Section<Survey>();
            (survey.WasOffered, survey.LastDay) = (false, player.Today);
        });
        journey.Wait(DaysAway * Calendar.Day);
        journey.Do(player => player.Did(Deed.SignedIn));
    }

    public sealed record Answer(int Question, int Choice, string Text);
}
