using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Pvp.Duels;

/// <summary>How inhabitants answer challenges, make their own, duel each other and bet.</summary>
public static class DuelHabits
{
    private const string Answer = "duel.answer";

    /// <summary>An inhabitant declines a party that is more than this many times as strong.</summary>
    private const double Courage = 1.3;

    /// <summary>This many of each level accept any party, or the strongest player would find no duel.</summary>
    private const int Champions = 10;

    /// <summary>They risk no more gold on a duel than this for each of their levels.</summary>
    private const int GoldPerLevel = 2_000;

    /// <summary>Their stakes come from nowhere. So a player wins no more from them in a day than this, and gold by the player's own level.</summary>
    private const int CoinsADay = 60;

    /// <summary>Cards alone tell who is near, and this many more are looked at closely.</summary>
    private const int Shortlist = 8;

    /// <summary>This many matches of inhabitants are set at a time, the last one at most this far ahead.</summary>
    private const int MatchesOnShow = 6, LatestMatch = 30 * Calendar.Minute;

    /// <summary>A realm that has seen no duel yet, and an inhabitant whom nobody has watched, begin with this many that are just over.</summary>
    private const int FirstReports = 3;

    /// <summary>This many bet on either side, each up to this many coins and this many hundreds of gold.</summary>
    private const int BettorsPerSide = 2, MostCoinsBet = 6, MostHundredsBet = 10;

    /// <summary>They stake up to this many times the minimum on a duel.</summary>
    private const int MostTimesLeast = 3;

    /// <summary>Lets a challenged inhabitant answer within a minute.</summary>
    public static void ExpectAnswer(Turn turn, Duel duel)
    {
        if (!Player.IsReal(duel.Rival.Uid))
            turn.Agenda.Plan(Inhabitants.Soon(turn), Answer, duel.Id);
    }

    [OnAgenda(Answer)]
    public static void AnswerChallenge(Turn turn, AgendaEntry entry)
    {
        if (turn.Find<Duel>(entry.Id) is not { Stage: Duel.Stages.Offered } duel)
            return;

        var rival = turn.Other(duel.Rival.Uid);
        var party = Parties.Current(rival);
        bool isOutmatched = turn.Find<DuelSides>(duel.Id)!.Challenger.Strength > Side.Of(rival, party).Strength * Courage;
        if (!Dares(rival, duel.Stake.Gold) || (isOutmatched && !IsChampion(turn, rival.Uid)))
            DuelHall.CallOff(turn, duel, "duel_declined");
        else
            DuelHall.Accept(rival, duel, party);
    }

    /// <summary>Refuses a challenge that could bring the player more than inhabitants lose to one of them in a day.</summary>
    public static void CheckWinnings(Player player, Stake stake)
    {
        var today = player.Turn.Records<Duel>().Where(duel => duel.Involves(player.Uid) && !duel.IsAmongPlayers && duel.Stage switch
        {
            Duel.Stages.Offered => duel.Challenger.Uid == player.Uid,
            Duel.Stages.Fought => duel.Due / Calendar.Day == player.Today,
            _ => true,
        }).ToList();
        Refusal.Unless(stake.Coins == 0 || stake.Coins + Won(duel => duel.Stake.Coins) <= CoinsADay, DuelError.EnoughForToday);
        if (stake.Gold == 0 || Dares(player, stake.Gold + Won(duel => duel.Stake.Gold)))
            return;

        // A knight can't stake less than this, so below its level neither a smaller stake nor tomorrow helps.
        int least = Stake.ChallengeLimits(Knight.Look(player.Turn, player.Uid).Level).Least.Gold;
        Refusal.Unless(Dares(player, least), DuelError.TooMuchGold, least / GoldPerLevel);
        Refusal.Unless(Dares(player, stake.Gold), DuelError.TooMuchForLevel, MostGold(player), player.Section<Progress>().Level);
        throw new Refusal(DuelError.EnoughForToday);

        // Open ones count as won, or all could be begun at once.
        int Won(Func<Duel, int> part) => today.Sum(duel => duel.IsOpen || duel.Winner == player.Uid ? part(duel) : -part(duel));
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

    /// <summary>Lets an inhabitant of whom no duel is kept fight a few, so that somebody who looks them up sees how they do.</summary>
    public static void FillReports(Turn turn, int uid)
    {
        if (Faces.Find(turn, uid) is not { IsInhabitant: true } face || !face.HasUnlocked(Feature.Duels))
            return;
        var knight = turn.Other(uid);
        for (int kept = turn.Records<Duel>().Count(duel => !duel.IsOpen && duel.Involves(uid)); kept < FirstReports; kept++)
        {
            if (FindMatch(knight) is not { } challenger)
                return;
            var duel = Challenge(challenger, knight);
            DuelHall.Accept(knight, duel, Parties.Current(knight), untilFought: 0);
            DuelHall.FightNow(turn, duel);
        }
    }

    /// <summary>Those whose current parties come closest to the knight's, with all that fights besides the cards.</summary>
    internal static IReadOnlyList<Face> FindPeers(Player knight, int count, Func<Face, bool> filter)
    {
        var near = Rivals.Near(
            knight, Rivals.InGear(knight, Parties.Current(knight).Strength), count + Shortlist,
            face => face.HasUnlocked(Feature.Duels) && filter(face));
        return
            [.. Rivals.Sort(knight.Turn, near, Side.Of(knight).Strength, face => Side.Of(knight.Turn.Other(face.Uid)).Strength).Take(count)];
    }

    /// <summary>Both sides get the same bets, so that nobody gains by betting where less lies.</summary>
    internal static void PlaceBets(Turn turn, Duel duel)
    {
        var bettors = Faces.All(turn).Where(face => face.IsInhabitant && !duel.Involves(face.Uid)).OrderBy(_ => turn.Random.Next());
        foreach (var pair in bettors.Take(2 * BettorsPerSide).Chunk(2))
        {
            var stake = new Stake(turn.Random.Next(1, MostCoinsBet + 1), 100 * turn.Random.Next(1, MostHundredsBet + 1));
            duel.Bets.Add(new Duel.Bet(pair[0].Uid, duel.Challenger.Uid, stake));
            duel.Bets.Add(new Duel.Bet(pair[1].Uid, duel.Rival.Uid, stake));
        }
    }

    private static bool IsChampion(Turn turn, int uid)
    {
        var level = Knight.Look(turn, uid).Level;
        return Faces.All(turn).Where(face => face.IsInhabitant && Knight.Look(turn, face.Uid).Level == level)
            .OrderByDescending(face => face.Strength).Take(Champions).Any(face => face.Uid == uid);
    }

    private static bool Dares(Player player, int gold) => gold <= MostGold(player);

    private static int MostGold(Player player) => player.Section<Progress>().Level * GoldPerLevel;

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
        var own = Face.Of(knight);
        var found = FindPeers(knight, 1, face => face.IsInhabitant && !face.IsDoubleOf(own) && DuelHall.CanMeet(open, face.Uid, knight.Uid)
            && Knight.Look(turn, face.Uid).Level == level);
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
