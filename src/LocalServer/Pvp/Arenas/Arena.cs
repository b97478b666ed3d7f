using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Pvp.Arenas;

/// <summary>One edition of an arena, as a turn sees it.</summary>
public sealed class Arena
{
    /// <summary>The id of the one list that holds all arenas.</summary>
    public const int ListId = 1;

    private const int IdsPerEdition = 10;

    private readonly Turn turn;

    private Arena(Turn turn, ArenaRules rules, long edition)
    {
        this.turn = turn;
        Rules = rules;
        Period = Calendar.Line(rules.Board).Of(edition);
    }

    public ArenaRules Rules { get; }

    public Period Period { get; }

    /// <summary>It names the edition too, so that a screen left open never pays the fee of the next one.</summary>
    public int Id => (int)Period.Edition * IdsPerEdition + Rules.Id;

    public bool HasBegun => turn.Now >= Period.Start;

    public bool HasEnded => turn.Now >= Period.End;

    public bool IsOpen => HasBegun && !HasEnded;

    /// <summary>Null until it has begun.</summary>
    public Board? Board
    {
        get
        {
            var present = Board.Of(turn, Rules.Board);
            return !HasBegun ? null : present.Edition == Period.Edition ? present : present.Previous;
        }
    }

    /// <summary>Of each arena the edition that is open or opens next, and the one that ended last.</summary>
    public static IEnumerable<Arena> Listed(Turn turn)
    {
        foreach (var rules in ArenaRules.All)
        {
            var period = Calendar.At(rules.Board, turn.Now);
            long edition = period.IsRunning ? period.Edition : period.Edition + 1;
            yield return new Arena(turn, rules, edition);
            yield return new Arena(turn, rules, edition - 1);
        }
    }

    /// <summary>The arena that a request names.</summary>
    public static Arena Of(Request request)
    {
        request.Player.Require(Feature.Arena);
        Refusal.Unless(request.Int("bigArena") == ListId, ArenaError.Closed);
        int id = request.Int("childArena");
        return Listed(request).FirstOrDefault(arena => arena.Id == id) ?? throw new Refusal(ArenaError.Closed);
    }

    /// <summary>Null until the player has entered.</summary>
    public ArenaRun? RunOf(Player player) => player.Section<ArenaCareer>().Runs.GetValueOrDefault(Id);

    /// <summary>The run of a player who wants to fight here, or a refusal.</summary>
    public ArenaRun RequireRun(Player player)
    {
        Refusal.Unless(IsOpen, ArenaError.Closed);
        Refusal.Unless(Rules.Admits(player), ArenaError.NotAdmitted);
        return RunOf(player) ?? throw new Refusal(ArenaError.NotEntered);
    }

    /// <summary>Takes the fee the first time, and sees to it that there are rivals to fight.</summary>
    public void Enter(Player player)
    {
        if (RunOf(player) == null)
            Admit(player);
        var run = RequireRun(player);
        run.Rivals.RemoveAll(rival => Faces.Find(turn, rival.Uid) == null);
        if (run.Rivals.TrueForAll(rival => rival.Won != null))
            DrawRivals(player, run);
    }

    /// <summary>An easy, a normal and a hard rival, none of whom was on offer just before.</summary>
    public void DrawRivals(Player player, ArenaRun run)
    {
        var seen = run.Rivals.Select(rival => rival.Uid).ToHashSet();
        var faces = new List<Face>();
        foreach (var difficulty in ArenaRun.Difficulties)
        {
            faces.AddRange(Rivals.For(player, difficulty, filter: face =>
                face.HasUnlocked(Feature.Arena) && !seen.Contains(face.Uid) && !faces.Exists(face.IsDoubleOf)));
            seen.UnionWith(faces.Select(face => face.Uid));
        }

        // At either end of the realm's strengths the nearest may come in any order.
        var own = Side.Of(player, Parties.Strongest(player));
        run.Rivals =
        [
            .. faces.OrderBy(face => Rivals.StrengthAgainst(own, Side.Of(turn.Other(face.Uid))))
                .Zip(ArenaRun.Difficulties.Order(), (face, difficulty) => new ArenaRun.Rival { Uid = face.Uid, Grade = (int)difficulty }),
        ];
        run.Drawn = turn.Now;
    }

    private void Admit(Player player)
    {
        Refusal.Unless(IsOpen, ArenaError.Closed);
        Refusal.Unless(Rules.Admits(player), ArenaError.NotAdmitted);
        try
        {
            ArenaPrice.Pay(player, Rules.Fee);
        }
        catch (Refusal)
        {
            // The arena's screen shows a refusal by itself, and fills no places in its text.
            throw new Refusal(ArenaError.FeeTooHigh);
        }

        var career = player.Section<ArenaCareer>();
        var listed = Listed(turn).Select(arena => arena.Id).ToHashSet();
        career.Runs = career.Runs.Where(run => listed.Contains(run.Key)).ToDictionary();
        career.Runs[Id] = new ArenaRun();
    }
}
