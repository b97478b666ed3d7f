using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Pvp.Duels;

/// <summary>The rules of challenges and bets, for players and inhabitants alike.</summary>
public static class DuelHall
{
    public const int UntilFought = 5 * Calendar.Minute;
    public const int UntilLapsed = 12 * Calendar.Hour;

    internal const string Challenges = "duel";

    private const int ChallengesADay = 10;

    /// <summary>The entry of the agenda at which an offer lapses or a match is fought.</summary>
    private const string Due = "duel.due";

    /// <summary>Nobody with this many open duels can be challenged.</summary>
    private const int MostOpen = 12;

    public static List<Duel> Open(Turn turn) => [.. turn.Records<Duel>().Where(duel => duel.IsOpen)];

    public static int ChallengesLeft(Player player) => ChallengesADay - player.Section<Today>()[Challenges];

    /// <summary>Two knights have one duel at a time.</summary>
    public static bool CanMeet(IReadOnlyList<Duel> open, int challenger, int rival) =>
        challenger != rival && open.Count(duel => duel.Involves(rival)) < MostOpen
            && !open.Any(duel => duel.Involves(rival) && duel.Involves(challenger));

    /// <summary>Takes the challenger's stake, and waits for the rival's answer.</summary>
    public static Duel Challenge(Player challenger, Player rival, Stake stake, Party party)
    {
        var turn = challenger.Turn;
        var level = Knight.Look(turn, challenger.Uid).Level;
        Refusal.Unless(rival.HasUnlocked(Feature.Duels) && CanMeet(Open(turn), challenger.Uid, rival.Uid), DuelError.Busy);
        Refusal.Unless(Knight.Look(turn, rival.Uid).Level == level, DuelError.OtherLevel);
        stake.Check(Stake.ChallengeLimits(level));
        stake.TakeFrom(challenger);

        var duel = new Duel { Id = turn.NewId<Duel>(), Challenger = Contender.Of(challenger), Rival = Contender.Of(rival), Stake = stake };
        turn.Keep(duel.Id, duel);
        turn.Keep(duel.Id, new DuelSides(Side.Of(challenger, party)));
        SetDue(turn, duel, turn.Now + UntilLapsed);
        TellNews(turn, rival.Uid);
        return duel;
    }

    /// <summary>Takes the rival's stake and sets the match.</summary>
    public static void Accept(Player rival, Duel duel, Party party, int untilFought = UntilFought)
    {
        var turn = rival.Turn;
        duel.Stake.TakeFrom(rival);
        duel.Stage = Duel.Stages.Accepted;
        turn.Keep(duel.Id, turn.Find<DuelSides>(duel.Id)! with { Rival = Side.Of(rival, party) });
        SetDue(turn, duel, turn.Now + untilFought);
        TellNews(turn, duel.Challenger.Uid);
        DuelHabits.PlaceBets(turn, duel);
    }

    public static void Bet(Player player, Duel duel, int on, Stake stake)
    {
        Refusal.Unless(duel.Stage == Duel.Stages.Accepted && duel.Due - player.Now >= Duel.BetsClose, DuelError.TooLate);
        Refusal.Unless(duel.Involves(on), ErrorCode.NotThere);
        Refusal.Unless(!duel.Involves(player.Uid) || on == player.Uid, DuelError.AgainstOneself);
        Refusal.Unless(duel.BetOf(player.Uid) == null, DuelError.BetAlready);
        stake.Check(Stake.BetLimits(duel.Level));
        stake.TakeFrom(player);
        duel.Bets.Add(new Duel.Bet(player.Uid, on, stake));
        player.Did(Deed.BetPlaced);
    }

    /// <summary>Gives everybody back what they have put into an open duel, and forgets it.</summary>
    /// <param name="source">What the challenger's mail says.</param>
    public static void CallOff(Turn turn, Duel duel, string source)
    {
        duel.Stake.SendTo(turn, duel.Challenger.Uid, source);
        if (duel.Stage == Duel.Stages.Accepted)
            duel.Stake.SendTo(turn, duel.Rival.Uid, source);
        foreach (var bet in duel.Bets)
            bet.Stake.SendTo(turn, bet.Uid, "duel_bet_returned");
        turn.Agenda.Cancel(Due, duel.Id);
        turn.Delete<DuelSides>(duel.Id);
        turn.Delete<Duel>(duel.Id);
    }

    [OnAgenda(Due)]
    public static void WhenDue(Turn turn, AgendaEntry entry)
    {
        var duel = turn.Find<Duel>(entry.Id)!;
        if (duel.Stage == Duel.Stages.Offered)
            CallOff(turn, duel, "duel_lapsed");
        else
            DuelOutcome.Fight(turn, duel);
    }

    /// <summary>An accepted match that somebody only wants to watch.</summary>
    internal static void FightNow(Turn turn, Duel duel)
    {
        turn.Agenda.Cancel(Due, duel.Id);
        DuelOutcome.FightForShow(turn, duel);
    }

    [OnLeaving]
    public static void Withdraw(Player player)
    {
        var turn = player.Turn;
        foreach (var duel in Open(turn))
        {
            if (duel.Involves(player.Uid))
            {
                CallOff(turn, duel, "duel_called_off");
            }
            else if (duel.BetOf(player.Uid) is { } bet)
            {
                duel.Bets.Remove(bet);
                bet.Stake.SendTo(turn, bet.Uid, "duel_bet_returned");
            }
        }

        turn.Delete<Knight>(player.Uid);
    }

    [TakesOver("Knight.ChallengesOfDay")]
    public static void TakeOver(EarlierDay day)
    {
        day.Count(Challenges, day.Record<Knight>(), "ChallengesOfDay");
        // Stakes counted as spent when they were put in.
        foreach (var duel in Open(day.Player.Turn))
            duel.IsCounted = true;
    }

    /// <summary>Plans the duels anew that an earlier version has left out of the agenda after a refusal.</summary>
    [MendsRealm("Duel.Due")]
    public static void Resume(Turn turn)
    {
        foreach (var duel in Open(turn).Where(duel => turn.Agenda.When(Due, duel.Id) == null))
            turn.Agenda.Plan(duel.Due, Due, duel.Id);
    }

    internal static void TellNews(Turn turn, int uid)
    {
        if (Player.IsReal(uid))
            Knight.Of(turn, uid).HasNews = true;
    }

    private static void SetDue(Turn turn, Duel duel, long at)
    {
        duel.Due = at;
        turn.Agenda.Plan(at, Due, duel.Id);
    }
}
