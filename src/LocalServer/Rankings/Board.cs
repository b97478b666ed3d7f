using System.Globalization;
using LocalServer.Guild;

namespace LocalServer.Rankings;

/// <summary>
/// One edition of a ranking of players or guilds, as a turn sees it. Real scores are stored, the inhabitants' follow from the
/// seed. When the edition ends, its tiers are paid by mail and its list is kept.
/// </summary>
public sealed class Board
{
    private const string Ending = "board.end";
    private const int KeptEditions = 10;
    private const int RowsOfPopUp = 100;

    private readonly Turn turn;
    private readonly BoardRules rules;

    private Board(Turn turn, BoardRules rules, long edition)
    {
        this.turn = turn;
        this.rules = rules;
        Edition = edition;
        Start = rules.Line?.Of(edition).Start ?? turn.Server.Founded;
        End = rules.Line?.EndOf(edition) ?? long.MaxValue;
    }

    public long Edition { get; }

    /// <summary>Unix seconds.</summary>
    public long Start { get; }

    /// <summary>The end of the edition's last phase.</summary>
    public long End { get; }

    /// <summary>0 once it is over, and for a board without an end.</summary>
    public int SecondsLeft => rules.Line == null ? 0 : (int)Math.Max(0, End - turn.Now);

    public IReadOnlyList<RewardTier> Tiers => rules.Tiers;

    /// <summary>The edition before this one.</summary>
    public Board Previous => new(turn, rules, Edition - 1);

    private string RecordId => FormattableString.Invariant($"{rules.Key}/{Edition}");

    private BoardScores Stored => turn.Record<BoardScores>(RecordId);

    /// <summary>The present edition; in a gap of its calendar line, the one that has just ended.</summary>
    public static Board Of(Turn turn, string key)
    {
        var rules = BoardRules.All.GetValueOrDefault(key) ?? throw new KeyNotFoundException($"No boards.table has the line \"{key}\".");
        return new Board(turn, rules, rules.Line?.At(turn.Now).Edition ?? 0);
    }

    /// <summary>Adds to the score of a uid or guild id, or takes from it; it never falls below 0. An ended edition refuses.</summary>
    /// <param name="merit">What is added to what decides between equal scores.</param>
    public void Add(int id, int points, int merit = 0)
    {
        var stored = Stored;
        Refusal.Unless(turn.Now <= End && stored.Final == null, ErrorCode.NotRunning);
        int least = points < 0 ? -OrdinaryPlay.On(turn, this, rules).GetValueOrDefault(id).Points : int.MinValue;
        var before = stored.Scores.GetValueOrDefault(id);
        int sum = Math.Max(least, Purse.Sum(before.Points, points));
        if (points != 0 || !stored.Scores.ContainsKey(id))
            stored.Scores[id] = new BoardScores.Earned(sum, turn.Now, ++stored.Changes, before.Merit + merit);
        if (rules.Line != null && turn.Agenda.When(Ending, RecordId) == null)
            turn.Agenda.Plan(End, Ending, RecordId);
    }

    /// <summary>For boards of best results: raises the score to this one if it is lower.</summary>
    public void Raise(int id, int score) => Add(id, Math.Max(0, score - ScoreOf(id)));

    public int ScoreOf(int id) => Scores().GetValueOrDefault(id).Points;

    /// <summary>All who have a score, as things stand. Of equal scores and merits the one that was reached earlier leads.</summary>
    public Ranking Rank()
    {
        if (Stored.Final is { } final)
            return new Ranking(final);

        var names = rules.Ranks == BoardRules.Ranked.Guilds
            ? Guilds.All(turn).ToDictionary(guild => guild.Id, guild => guild.Name)
            : Faces.All(turn).ToDictionary(face => face.Uid, face => face.Name);
        return Ranking.Of(Scores()
            .Where(score => score.Value.Points > 0 && names.ContainsKey(score.Key))
            .OrderBy(score => (score.Value.At, score.Value.Order, score.Key))
            .Select(score => new Place(score.Key, names[score.Key], score.Value.Points, Merit: score.Value.Merit)));
    }

    /// <summary>Fills a reply with what the client's ranking pop-up shows: the list, the own place, the tiers and the time left.</summary>
    public void Describe(Player player, JsonObject reply)
    {
        bool ofGuilds = rules.Ranks == BoardRules.Ranked.Guilds;
        var ranking = Rank();
        var own = ranking.PlaceOf(ofGuilds ? player.Section<Membership>().GuildId : player.Uid);
        reply["rankInfo"] = Wire.List(ranking.Top(RowsOfPopUp).Select(Entry));
        reply["userrank"] = own == null ? [] : new JsonArray(Entry(own));
        reply["rewardsInfo"] = Wire.List(Tiers.Select(tier => tier.ToJson(turn.World)));
        reply["timeCountDown"] = SecondsLeft;

        JsonObject Entry(Place place) => new()
        {
            ["rank"] = place.Rank,
            ["playerName"] = place.Name,
            ["rankCount"] = place.Score,
            ["userId"] = ofGuilds ? 0 : place.Id,
        };
    }

    [OnAgenda(Ending)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        if (Find(turn, entry.Key) is not { } board)
            return;
        var places = board.Rank().Places;
        board.Stored.Final = [.. places];
        foreach (var place in places)
            board.Pay(place);
        foreach (var old in AllStored(turn).Where(other => other.rules == board.rules && other.Edition <= board.Edition - KeptEditions))
            turn.Delete<BoardScores>(old.RecordId);
    }

    [OnLeaving]
    public static void Forget(Player player)
    {
        foreach (var board in AllStored(player.Turn).Where(board => board.rules.Ranks == BoardRules.Ranked.Players && board.End >= player.Now))
            board.Stored.Scores.Remove(player.Uid);
    }

    /// <summary>A board that was paid out before its end was so at a false date. It begins anew, for it would refuse scores.</summary>
    [MendsRealm("BoardScores.Final")]
    public static void ReopenPaidEarly(Turn turn)
    {
        foreach (var board in AllStored(turn).Where(board => board.rules.Line != null && board.End > turn.Now && board.Stored.Final != null))
            turn.Delete<BoardScores>(board.RecordId);
    }

    private static IEnumerable<Board> AllStored(Turn turn) => turn.Ids<BoardScores>().Select(id => Find(turn, id)).OfType<Board>();

    /// <summary>Null for one that only earlier versions had.</summary>
    private static Board? Find(Turn turn, string recordId)
    {
        string[] parts = recordId.Split('/');
        return BoardRules.All.GetValueOrDefault(parts[0]) is { } rules
            ? new Board(turn, rules, long.Parse(parts[1], CultureInfo.InvariantCulture))
            : null;
    }

    private Dictionary<int, BoardScores.Earned> Scores()
    {
        var scores = OrdinaryPlay.On(turn, this, rules);
        foreach (var (id, earned) in Stored.Scores)
        {
            var ordinary = scores.GetValueOrDefault(id);
            scores[id] = earned with
            {
                Points = Purse.Sum(ordinary.Points, earned.Points),
                At = Math.Max(ordinary.At, earned.At),
                Merit = ordinary.Merit + earned.Merit,
            };
        }

        return scores;
    }

    private void Pay(Place place)
    {
        if (Tiers.FirstOrDefault(tier => tier.Holds(place.Rank)) is not { } tier)
            return;
        var uids = rules.Ranks == BoardRules.Ranked.Guilds ? Guilds.Find(turn, place.Id)!.Members.Select(member => member.Uid) : [place.Id];
        foreach (int uid in uids.Where(Player.IsReal))
            Mail.SendPrize(turn.Other(uid), rules.MailSource, place.Rank, tier.Rewards);
    }
}
