using System.Globalization;

namespace LocalServer.Shop.Auctions;

/// <summary>
/// What real players have bid in one edition. The gems lie here from the bid until the end, when the highest bid that stands
/// alone buys its card and all others go back.
/// </summary>
public sealed class Auction
{
    public const string Key = "auction";
    public const string Closing = "auction.close";

    /// <summary>This many ended auctions are kept for the list of winners.</summary>
    public const int Remembered = 2;

    public List<Bid> Bids { get; set; } = [];

    public bool IsPaidOut { get; set; }

    /// <summary>
    /// The inhabitants who go to auctions, always the same. If those who grow old enough came too, cards that are sold already
    /// would change hands.
    /// </summary>
    public static List<Inhabitant> Bidders(Turn turn) =>
        [.. Roster.Of(turn).People.Where(person => person.Level >= Unlocks.LevelOf(Feature.Auction))];

    /// <summary>The winning bid of each card that has one.</summary>
    public List<(Lot Lot, Bid Bid)> Winners(Turn turn, long edition)
    {
        var bidders = Bidders(turn);
        return
        [
            .. from lot in Lot.Of(turn, edition)
               let bids = Bids.Where(bid => bid.Lot == lot.Id).Concat(lot.RivalBids(turn, bidders))
               let best = bids.GroupBy(bid => bid.Gems).Where(same => same.Count() == 1).MaxBy(same => same.Key)
               where best != null
               select (lot, best.Single()),
        ];
    }

    [OnAgenda(Closing)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        turn.Record<Auction>(entry.Id).PayOut(turn, entry.Id);
        long oldest = Calendar.At(Key, turn.Now).Edition - Remembered;
        foreach (string id in turn.Ids<Auction>().Where(id => long.Parse(id, CultureInfo.InvariantCulture) <= oldest))
            turn.Delete<Auction>(id);
    }

    /// <summary>Gives back what the player has bid. It is no income, as it was no spending.</summary>
    [OnLeaving]
    public static void Withdraw(Player player)
    {
        foreach (var auction in player.Turn.Records<Auction>().Where(auction => !auction.IsPaidOut))
        {
            foreach (var goods in auction.Bids.Where(bid => bid.Uid == player.Uid).SelectMany(bid => bid.Paid))
                player.Section<Purse>().Add(player, goods);
            auction.Bids.RemoveAll(bid => bid.Uid == player.Uid);
        }
    }

    /// <summary>An auction that was paid out before its end was so at a false date. It begins anew, for it would keep all bids.</summary>
    [MendsRealm("Auction.IsPaidOut")]
    public static void ReopenPaidEarly(Turn turn)
    {
        foreach (string id in turn.Ids<Auction>())
        {
            long end = Calendar.Line(Key).EndOf(long.Parse(id, CultureInfo.InvariantCulture));
            if (end <= turn.Now || turn.Find<Auction>(id) is not { IsPaidOut: true } auction)
                continue;

            // Whoever has bid since then has planned its end again. Nobody can tell their bids from the others, so all count.
            if (turn.Agenda.When(Closing, id) == null)
                turn.Delete<Auction>(id);
            else
                auction.IsPaidOut = false;
        }
    }

    private void PayOut(Turn turn, long edition)
    {
        if (IsPaidOut)
            return;

        IsPaidOut = true;
        var winners = Winners(turn, edition);
        foreach (var bids in Bids.GroupBy(bid => bid.Uid))
        {
            if (turn.FindOther(bids.Key) is not { } player)
                continue;

            var won = winners.FindAll(winner => bids.Contains(winner.Bid));
            var lost = bids.Except(won.Select(winner => winner.Bid));
            Mail.Send(player, "auction_won", won.Select(winner => Goods.Card(winner.Lot.CardId)));
            Mail.Send(player, "auction_refund", lost.SelectMany(bid => bid.Paid));
            foreach (var (_, bid) in won)
            {
                player.Section<Patronage>().Paid += bid.Gems;
                player.CountSpent(bid.Paid);
                player.Did(Deed.AuctionWon);
            }
        }
    }
}
