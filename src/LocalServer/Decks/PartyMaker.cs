using LocalServer.Cards;

namespace LocalServer.Decks;

/// <summary>Lawful parties for those who don't put their own together: newcomers, inhabitants and guards.</summary>
public static class PartyMaker
{
    private const int MostStars = 9;

    /// <summary>How often a recruit is of the party's clan, and how often it brings the partners of a combo.</summary>
    private const double Loyalty = 0.7, Company = 0.25;

    private static readonly CardData[] Fighters = [.. World.World.Load().Cards.Where(card => card.EvolveLevel == 1 && !card.IsLesson)];

    /// <summary>The strongest of these cards that fit the squads and the cost, with the partners of combos side by side.</summary>
    public static Party Best(IEnumerable<OwnedCard> cards, int openSquads, int mostCost)
    {
        var bench = cards.Where(card => !card.Data.IsLesson).OrderByDescending(Worth).ToList();
        var chosen = bench.DistinctBy(card => card.Data.BaseId).Take(openSquads * Party.SquadSize).ToList();
        while (Party.Of(chosen).Cost > mostCost)
            Economize(chosen, bench);
        return Seat([.. chosen.OrderByDescending(Worth)], openSquads);
    }

    /// <summary>
    /// A party of new cards, numbered from gid 1, whose strength is this one or a few per cent more; less only when the
    /// squads can't hold so much. Stronger parties have more stars, forms and levels, and cost more.
    /// </summary>
    /// <param name="leader">The card that leads it, if that matters.</param>
    public static Party Recruit(int strength, int openSquads, Random luck, Clan? clan = null, int leader = 0)
    {
        clan ??= (Clan)luck.Next(1, 4);
        int size = openSquads * Party.SquadSize;
        for (int stars = StarsFor(strength / (double)size); ; stars++)
        {
            var cards = Draft(size, stars, clan.Value, leader, luck);
            while (cards.Count > 1 && StrengthOf(cards) > strength)
                cards.RemoveAt(cards.Count - 1);
            if (Train(cards, strength) || stars > MostStars)
                return Seat([.. cards.OrderByDescending(card => card.Data.BaseId == leader).ThenByDescending(Worth)], openSquads);
        }
    }

    private static double Worth(OwnedCard card) => Math.Sqrt((double)card.Health * card.Attack);

    private static double StrengthOf(List<OwnedCard> cards) => Math.Sqrt((double)cards.Sum(c => c.Health) * cards.Sum(c => c.Attack));

    /// <summary>Makes the exchange that loses the least for each point of cost, or else leaves the weakest card at home.</summary>
    private static void Economize(List<OwnedCard> chosen, List<OwnedCard> bench)
    {
        var taken = chosen.Select(card => card.Data.BaseId).ToHashSet();
        var spares = bench.Where(card => !taken.Contains(card.Data.BaseId)).DistinctBy(card => card.Data.Cost).ToList();
        var exchanges = chosen
            .SelectMany(card => spares.Where(spare => spare.Data.Cost < card.Data.Cost), (card, spare) => (Card: card, Spare: spare))
            .ToList();
        if (exchanges.Count == 0)
        {
            chosen.Remove(chosen.MinBy(Worth)!);
            return;
        }

        var best = exchanges.MinBy(x => (Worth(x.Card) - Worth(x.Spare)) / (x.Card.Data.Cost - x.Spare.Data.Cost));
        chosen[chosen.IndexOf(best.Card)] = best.Spare;
    }

    /// <summary>Fills the squads from the front: the first card that still waits, then its partners if they have room beside it.</summary>
    private static Party Seat(List<OwnedCard> waiting, int openSquads)
    {
        var seated = new List<OwnedCard>();
        while (waiting.Count > 0)
        {
            int room = Party.SquadSize - seated.Count % Party.SquadSize;
            var next = waiting[0];
            var combo = Combo.FormedBy(waiting).Where(c => c.Cards.Contains(next) && c.Cards.Count <= room).MaxBy(c => c.Cards.Count);
            seated.AddRange((combo?.Cards ?? []).Prepend(next).Distinct());
            waiting.RemoveAll(seated.Contains);
        }

        return Party.Of(seated, openSquads);
    }

    /// <summary>The stars of a card that is worth this much after the training that is usual for its kind.</summary>
    private static int StarsFor(double worth) => Math.Clamp((int)Math.Round(1 + 1.65 * Math.Log(Math.Max(1, worth / 70))), 1, MostStars);

    private static List<OwnedCard> Draft(int size, int stars, Clan clan, int leader, Random luck)
    {
        // The twelve best cards are of two grades, so even the top of the ladder draws from both.
        int least = Math.Min(stars - 1, MostStars - 1);
        var pool = Fighters.Where(card => card.Star >= least && card.Star <= stars + 1 && card.Id != leader).ToList();
        var drafted = Fighters.Where(card => card.Id == leader).ToList();
        while (drafted.Count < size)
        {
            var own = pool.FindAll(card => card.Clan == (int)clan);
            var from = own.Count > 0 && luck.NextDouble() < Loyalty ? own : pool;
            var pick = from[luck.Next(from.Count)];
            var partners = luck.NextDouble() < Company ? Combo.Known.FirstOrDefault(combo => combo.Cards.Contains(pick.BaseId))?.Cards : null;
            drafted.Add(pick);
            drafted.AddRange(pool.Where(card => card != pick && partners?.Contains(card.BaseId) == true));
            pool.RemoveAll(drafted.Contains);
        }

        return [.. drafted.Take(size).Select((card, index) => new OwnedCard { Gid = index + 1, Id = card.Id })];
    }

    /// <summary>Raises the cards in turn until they are strong enough; false if they never are.</summary>
    private static bool Train(List<OwnedCard> cards, int strength)
    {
        double health = cards.Sum(card => card.Health), attack = cards.Sum(card => card.Attack);
        var pupils = new Queue<OwnedCard>(cards);
        while (Math.Sqrt(health * attack) < strength)
        {
            if (!pupils.TryDequeue(out var card))
                return false;
            (health, attack) = (health - card.Health, attack - card.Attack);
            if (Raise(card))
                pupils.Enqueue(card);
            (health, attack) = (health + card.Health, attack + card.Attack);
        }

        return true;
    }

    /// <summary>One level more, or the next form at a level that is no great leap; false at the end of the last form.</summary>
    private static bool Raise(OwnedCard card)
    {
        if (card.Level < card.Data.MaxLevel)
            card.Level++;
        else if (card.Data.NextId != 0)
            (card.Id, card.Level) = (card.Data.NextId, card.Level * 2 / 3);
        else
            return false;
        return true;
    }
}
