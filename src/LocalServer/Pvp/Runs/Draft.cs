using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Runs;

/// <summary>The picks of a run in the random arena. What is on offer is stored, so leaving and coming back draws nothing new.</summary>
public sealed class Draft
{
    public const int ComboPicks = 2;
    public const int CardPicks = 8;

    private const int Offered = 3;
    private const int LeastStars = 4, MostStars = 6;

    /// <summary>The fighting styles by the ids under which they are offered.</summary>
    private static readonly Dictionary<int, CardBuild> Styles = new() { [11] = CardBuild.Blade, [12] = CardBuild.Guard, [13] = CardBuild.Swift };

    public DraftStep Step { get; set; } = DraftStep.Clan;
    public List<int> Offer { get; set; } = [.. Enum.GetValues<Clan>().Cast<int>()];
    public int Clan { get; set; }
    public int Style { get; set; }
    public List<int> Combos { get; set; } = [];
    public List<int> Picks { get; set; } = [];

    /// <summary>The cards of the combos and the picked ones, fully trained. They never join the collection.</summary>
    public List<OwnedCard> Cards { get; set; } = [];

    public int[] Deck { get; set; } = [];

    [JsonIgnore]
    public Party Party =>
        Party.Of(Deck.Select(gid => gid == Party.NoCard ? null : Cards.Find(card => card.Gid == gid) ?? throw new Refusal(ErrorCode.NotThere)));

    public static Draft Of(Player player) => player.Section<RunBook>().Draft ?? throw new Refusal(LeagueError.NotEnrolled);

    public void Choose(Turn turn, DraftStep step, int id)
    {
        Refusal.Unless(step == Step && Offer.Contains(id), LeagueError.WrongStep);
        switch (Step)
        {
            case DraftStep.Clan:
                (Clan, Step) = (id, DraftStep.Style);
                break;

            case DraftStep.Style:
                (Style, Step) = (id, DraftStep.Combos);
                break;

            case DraftStep.Combos:
                Combos.Add(id);
                foreach (int cardId in turn.World.Skill(id)!.Cards)
                    Take(turn.World.Card(cardId));
                Step = Combos.Count < ComboPicks ? DraftStep.Combos : DraftStep.Cards;
                break;

            default:
                Picks.Add(id);
                Take(turn.World.Card(id));
                Step = Picks.Count < CardPicks ? DraftStep.Cards : DraftStep.Party;
                break;
        }

        Offer = Step switch
        {
            DraftStep.Style => [.. Styles.Keys],
            DraftStep.Combos => DrawCombos(turn),
            DraftStep.Cards => DrawCards(turn),
            _ => [],
        };
        if (Step == DraftStep.Party)
            Deck = PartyMaker.Best(Cards, Party.Squads, int.MaxValue).Gids;
    }

    private void Take(CardData card) => Cards.Add(new OwnedCard { Gid = Cards.Count + 1, Id = card.Id, Level = card.MaxLevel });

    private bool Holds(int baseId) => Cards.Exists(card => card.Data.BaseId == baseId);

    /// <summary>Combos of the chosen clan come first.</summary>
    private List<int> DrawCombos(Turn turn) =>
    [
        .. Combo.Known.Where(combo => combo.Cards.Count > 1 && combo.NeededCards == 0 && !combo.Cards.Any(Holds))
            .OrderBy(combo => (combo.Cards.All(id => turn.World.Card(id).Clan != Clan), turn.Random.Next()))
            .Take(Offered)
            .Select(combo => combo.Id),
    ];

    /// <summary>
    /// One card of the chosen clan, one of the chosen style, and any third. All have the same stars, of a grade in which both are left.
    /// </summary>
    private List<int> DrawCards(Turn turn)
    {
        var pool = turn.World.Cards
            .Where(card => card is { EvolveLevel: 1, IsLesson: false, Star: >= LeastStars and <= MostStars } && !Holds(card.BaseId))
            .OrderBy(_ => turn.Random.Next())
            .GroupBy(card => card.Star)
            .OrderBy(grade => (!grade.Any(IsOfClan) || !grade.Any(IsOfStyle), turn.Random.Next()))
            .First()
            .ToList();
        CardData?[] wanted = [pool.Find(IsOfClan), pool.FindLast(IsOfStyle)];
        return [.. wanted.OfType<CardData>().Concat(pool).Select(card => card.Id).Distinct().Take(Offered)];

        bool IsOfClan(CardData card) => card.Clan == Clan;

        bool IsOfStyle(CardData card) => card.Build == Styles[Style];
    }
}
