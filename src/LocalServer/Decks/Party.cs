using System.Text.Json.Serialization;
using LocalServer.World;

namespace LocalServer.Decks;

/// <summary>
/// Twelve slots in three squads, with copies of the cards as they were when it was made. It can be stored in any section or
/// record. Cost, rank, combos and buffs are reckoned as the client reckons them.
/// </summary>
/// <param name="Slots">Always twelve; null for an empty one. The first holds the leader.</param>
/// <param name="OpenSquads">Squads that the owner may fill. Some buffs ask that all of them are full.</param>
public sealed record Party(IReadOnlyList<OwnedCard?> Slots, int OpenSquads)
{
    public const int Squads = 3;
    public const int SquadSize = 4;
    public const int Size = Squads * SquadSize;

    /// <summary>The gid of an empty slot.</summary>
    public const int NoCard = -1;

    /// <summary>What a party costs less for each full squad.</summary>
    public const int FullSquadDiscount = 10;

    private static readonly (int Below, string Name)[] Ranks =
        [.. DataRow.Read(DataFiles.PathOf("Decks", "DeckRank.list")).Select(row => (row.Number("score"), row["name"]))];

    [JsonIgnore]
    public IEnumerable<OwnedCard> Cards => Slots.OfType<OwnedCard>();

    [JsonIgnore]
    public OwnedCard? Leader => Slots[0];

    /// <summary>The slots as the wire names them.</summary>
    [JsonIgnore]
    public int[] Gids => [.. Slots.Select(card => card?.Gid ?? NoCard)];

    /// <summary>The cards' health, without buffs; the attack likewise.</summary>
    [JsonIgnore]
    public int Health => Cards.Sum(card => card.Health);

    [JsonIgnore]
    public int Attack => Cards.Sum(card => card.Attack);

    /// <summary>The one number by which opponents are matched.</summary>
    [JsonIgnore]
    public int Strength => (int)Math.Sqrt((double)Health * Attack);

    [JsonIgnore]
    public int FullSquads => CountSquads(_ => true);

    /// <summary>The mana that the owner must be able to hold.</summary>
    [JsonIgnore]
    public int Cost => Cards.Sum(card => card.Data.Cost) - FullSquadDiscount * FullSquads;

    /// <summary>"E" to "SSS".</summary>
    [JsonIgnore]
    public string Rank
    {
        get
        {
            int score = Score;
            return Ranks.FirstOrDefault(rank => rank.Below > score, Ranks[^1]).Name;
        }
    }

    /// <summary>What the rank is given for.</summary>
    [JsonIgnore]
    public int Score
    {
        get
        {
            int sum = Cards.Sum(card => card.Health + card.Attack + 1000 * (card.Data.EvolveLevel - 1));
            int stars = Cards.Sum(card => card.Data.Star) / Math.Max(1, Cards.Count());
            float factor = stars >= 3 ? 1 + 0.1f * (stars - 2) : 1;
            return (int)(factor * sum);
        }
    }

    /// <summary>Of each kind of buff the highest step that the party reaches.</summary>
    [JsonIgnore]
    public IEnumerable<SkillData> Buffs => PartyGoal.ReachedBy(this);

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("deck.costrule", FullSquadDiscount);

    /// <summary>A party of copies of these cards, in slot order. Nothing is checked: see <see cref="Parties.Check"/>.</summary>
    public static Party Of(IEnumerable<OwnedCard?> slots, int openSquads = Squads) =>
        new([.. slots.Select(card => card?.Copy()).Concat(new OwnedCard?[Size]).Take(Size)], openSquads);

    /// <summary>The cards of a squad in slot order, without its gaps.</summary>
    public IReadOnlyList<OwnedCard> Squad(int index) => [.. Slots.Skip(index * SquadSize).Take(SquadSize).OfType<OwnedCard>()];

    /// <summary>The combos that a squad forms, those of single cards included.</summary>
    public IReadOnlyList<Combo> Combos(int squad) => Combo.FormedBy(Squad(squad));

    /// <summary>Squads whose four slots all hold such a card.</summary>
    internal int CountSquads(Func<OwnedCard, bool> counts) =>
        Enumerable.Range(0, Squads).Count(index => Squad(index).Count(counts) == SquadSize);
}
