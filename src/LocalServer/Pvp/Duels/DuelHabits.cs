using LocalServer.Decks;

namespace LocalServer.Pvp.Duels;

/// <summary>How inhabitants answer challenges, make their own, duel each other and bet.</summary>
public static class DuelHabits
{
    private const string Answer = "duel.answer";

    /// <summary>An inhabitant declines a party that is more than so many times as strong.</summary>
    private const double Courage = 1.3;

    /// <summary>They risk no more gold on a duel than this for each of their levels.</summary>
    private const int GoldPerLevel = 2_000;

    /// <summary>So many matches of inhabitants are set at a time, the last one at most so far ahead.</summary>
    private const int MatchesOnShow = 6, LatestMatch = 30 * Calendar.Minute;

    /// <summary>A realm that has seen no duel yet begins with so many that are just over.</summary>
    private const int FirstReports = 3;

    private const int BettorsPerSide = 2;

    /// <summary>They stake up to so many times the minimum on a duel, and bet up to this part of the maximum.</summary>
    private const int MostTimesLeast = 3, PartOfMostBet = 10;

    /// <summary>Lets a challenged inhabitant answer within a minute.</summary>
    public static void ExpectAnswer(Turn turn, Duel duel)
    {
        if (duel.Rival.Uid < Player.FirstUid)
            turn.Agenda.Plan(Inhabitants.Soon(turn), Answer, duel.Id);
    }

    [OnAgenda(Answer)]
    public static void AnswerChallenge(Turn turn, AgendaEntry entry)
    {
        if (turn.Find<Duel>(entry.Id) is not { Stage: Duel.Stages.Offered } duel)
            return;

        var rival = turn.Other(duel.Rival.Uid);
        var party = Parties.Current(rival);
        if (turn.Find<DuelSides>(duel.Id)!.Challenger.Party.Strength > party.Strength * Courage || !Dares(rival, duel.Stake.Gold))
            DuelHall.CallOff(turn, duel, "duel_declined");
        else
            DuelHall.Accept(rival, duel, party);
    }

    [Habit("duel.challenge", timesADay: 2)]
    public static void ChallengePlayer(Player player)
    {
        if (player.HasUnlocked(Feature.Duels) && FindMatch(player) is { } challenger)
            Challenge(challenger, player);
    }

    /// <summary>Sees to it that there are matches to bet on. They are set only when somebody looks.</summary>
    public static void FillProgramme(Turn turn)
    {
        var duels = turn.Records<Duel>().Where(duel => duel.IsAmongInhabitants).ToList();
        for (int i = duels.Count == 0 ? 0 : FirstReports; i < FirstReports; i++)
            SetMatch(turn, untilFought: 0);
        for (int i = duels.Count(duel => duel.IsOpen); i < MatchesOnShow; i++)
            SetMatch(turn, turn.Random.Next(DuelHall.UntilFought, LatestMatch));
    }

    internal static void PlaceBets(Turn turn, Duel duel)
    {
        var (least, most) = Stake.BetLimits(duel.Level);
        var bettors = Faces.All(turn).Where(face => face.IsInhabitant && !duel.Involves(face.Uid)).OrderBy(_ => turn.Random.Next());
        foreach (var (index, bettor) in bettors.Take(2 * BettorsPerSide).Index())
        {
            var stake = new Stake(Part(least.Coins, most.Coins), Part(least.Gold, most.Gold));
            duel.Bets.Add(new Duel.Bet(bettor.Uid, index % 2 == 0 ? duel.Challenger.Uid : duel.Rival.Uid, stake));
        }

        int Part(int unit, int highest) => unit * turn.Random.Next(1, highest / PartOfMostBet / unit + 1);
    }

    private static bool Dares(Player inhabitant, int gold) => gold <= inhabitant.Section<Progress>().Level * GoldPerLevel;

    private static void SetMatch(Turn turn, int untilFought)
    {
        if (Inhabitants.Pick(turn, face => face.HasUnlocked(Feature.Duels)) is { } rival && FindMatch(rival) is { } challenger)
            DuelHall.Accept(rival, Challenge(challenger, rival), Parties.Current(rival), untilFought);
    }

    /// <summary>An inhabitant of this knight's level and strength who is free to challenge them.</summary>
    private static Player? FindMatch(Player knight)
    {
        var turn = knight.Turn;
        var open = DuelHall.Open(turn);
        var level = Knight.Look(turn, knight.Uid).Level;
        var found = Rivals.Near(knight, Parties.Current(knight).Strength, filter: face =>
            face.IsInhabitant && face.HasUnlocked(Feature.Duels) && DuelHall.CanMeet(open, face.Uid, knight.Uid) && Knight.Look(turn, face.Uid).Level == level);
        return found is [var face] ? turn.Other(face.Uid) : null;
    }

    private static Duel Challenge(Player challenger, Player rival)
    {
        var luck = challenger.Turn.Random;
        var least = Stake.ChallengeLimits(Knight.Look(challenger.Turn, challenger.Uid).Level).Least;
        int times = luck.Next(1, MostTimesLeast + 1);
        var stake = luck.Next(2) == 0 && Dares(challenger, least.Gold * times) ? new Stake(0, least.Gold * times) : new Stake(least.Coins * times, 0);
        return DuelHall.Challenge(challenger, rival, stake, Parties.Current(challenger));
    }
}
