using LocalServer.Battle;

namespace LocalServer.Pvp.Duels;

/// <summary>Fights a match and gives out all that lies in it.</summary>
public static class DuelOutcome
{
    // The boards of a season, in the order of the client's pages.
    public const string Honour = "duel.honour", Wealth = "duel.wealth", Betting = "duel.betting", Wisdom = "duel.wisdom";

    /// <summary>This many fought duels are kept: of inhabitants among themselves, and of real players.</summary>
    private const int KeptOfInhabitants = 24, KeptOfPlayers = 90;

    internal static void Fight(Turn turn, Duel duel)
    {
        var (winner, loser) = Decide(turn, duel);
        (duel.Stake + duel.Stake).SendTo(turn, winner.Uid, "duel_won");
        duel.Stake.Lose(turn, duel, loser.Uid);
        Score(turn, Wealth, winner.Uid, duel.Stake.Coins);
        Count(turn, winner.Uid, loser.Name, hasWon: true);
        Count(turn, loser.Uid, winner.Name, hasWon: false);
        foreach (var bet in duel.Bets.Where(bet => Player.IsReal(bet.Uid)))
            Settle(turn.Other(bet.Uid), duel, bet, winner, loser);
        ForgetOldOnes(turn);
    }

    /// <summary>Fights a match of inhabitants for its report alone: rankings and knights stay as they are.</summary>
    internal static void FightForShow(Turn turn, Duel duel)
    {
        Decide(turn, duel);
        ForgetOldOnes(turn);
    }

    private static (Side Winner, Side Loser) Decide(Turn turn, Duel duel)
    {
        var sides = turn.Find<DuelSides>(duel.Id)!;

        // A replay is seen from the attacker's side, so that is the player's place when they meet an inhabitant.
        bool isTurned = !Player.IsReal(duel.Challenger.Uid) && Player.IsReal(duel.Rival.Uid);
        var (near, far) = isTurned ? (sides.Rival!, sides.Challenger) : (sides.Challenger, sides.Rival!);
        var outcome = Resolver.Fight(near, far, Rules.Usual, turn.Random.Next());
        var (winner, loser) = outcome.Won ? (near, far) : (far, near);
        (duel.Stage, duel.Winner) = (Duel.Stages.Fought, winner.Uid);
        turn.Keep(duel.Id, new DuelReport(outcome.Record, far.Name, outcome.Won));
        turn.Delete<DuelSides>(duel.Id);
        return (winner, loser);
    }

    private static void Count(Turn turn, int uid, string otherName, bool hasWon)
    {
        Score(turn, Honour, uid, Knight.Of(turn, uid).CountDuel(uid, hasWon));
        if (!Player.IsReal(uid))
            return;

        var player = turn.Other(uid);
        DuelHall.TellNews(turn, uid);
        Mail.Notify(player, hasWon ? "duel_won" : "duel_lost", otherName);
        player.Did(Deed.DuelFought);
        if (hasWon)
            player.Did(Deed.DuelWon);
    }

    // Whoever was right shares what was bet on the loser, each currency by itself. What nobody has a claim to goes back.
    private static void Settle(Player player, Duel duel, Duel.Bet bet, Side winner, Side loser)
    {
        var turn = player.Turn;
        var (right, wrong) = (duel.PotOn(winner.Uid), duel.PotOn(loser.Uid));
        Score(turn, Betting, player.Uid, bet.Stake.Coins);
        if (bet.On == loser.Uid)
        {
            var returned = new Stake(right.Coins == 0 ? bet.Stake.Coins : 0, right.Gold == 0 ? bet.Stake.Gold : 0);
            returned.SendTo(turn, player.Uid, "duel_bet_returned");
            new Stake(bet.Stake.Coins - returned.Coins, bet.Stake.Gold - returned.Gold).Lose(turn, duel, player.Uid);
            Mail.Notify(player, "duel_bet_lost", loser.Name, winner.Name);
            return;
        }

        var gain = new Stake(
            turn.Random.ShareOf(wrong.Coins, bet.Stake.Coins, right.Coins), turn.Random.ShareOf(wrong.Gold, bet.Stake.Gold, right.Gold));
        (bet.Stake + gain).SendTo(turn, player.Uid, "duel_bet_won");
        Score(turn, Wealth, player.Uid, gain.Coins);
        Score(turn, Wisdom, player.Uid, 1);
        player.Did(Deed.BetWon);
    }

    private static void Score(Turn turn, string board, int uid, int points)
    {
        if (points > 0)
            Board.Of(turn, board).Add(uid, points);
    }

    private static void ForgetOldOnes(Turn turn)
    {
        var old = turn.Records<Duel>().Where(duel => !duel.IsOpen)
            .OrderByDescending(duel => duel.Due)
            .GroupBy(duel => duel.IsAmongInhabitants)
            .SelectMany(kind => kind.Skip(kind.Key ? KeptOfInhabitants : KeptOfPlayers));
        foreach (var duel in old.ToList())
        {
            turn.Delete<DuelReport>(duel.Id);
            turn.Delete<Duel>(duel.Id);
        }
    }
}
