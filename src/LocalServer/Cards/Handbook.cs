using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Cards;

/// <summary>Every card that the player has ever had, and the gems that discoveries bring, each once.</summary>
public sealed class Handbook
{
    public const int GemsPerCard = 2;
    public const int GemsPerGroup = 5;

    /// <summary>Base ids. A card that was given away stays discovered.</summary>
    public SortedSet<int> Cards { get; set; } = [];

    /// <summary>Those that came along from an earlier season, when the player began afresh.</summary>
    public SortedSet<int> EarlierCards { get; set; } = [];

    public SortedSet<int> PaidCards { get; set; } = [];

    public SortedSet<int> PaidGroups { get; set; } = [];

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (string text in new[] { "event.handbook.text", "help.cards.text", "notice.catalog.text" })
            texts.Fill(text, GemsPerCard, GemsPerGroup);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["handbookClaim"] = player.Section<Handbook>().OwesGems(player.World);

    /// <summary>Earlier versions took pages out when somebody began afresh as Zidar, even those that had been paid for.</summary>
    [TakesOver("Handbook.Cards.Paid")]
    public static void TakeOver(EarlierDay day)
    {
        var handbook = day.Player.Section<Handbook>();
        handbook.Cards.UnionWith(handbook.PaidCards);
    }

    internal static IEnumerable<CardData> CardsIn(World.World world) => world.Cards.Where(card => card.EvolveLevel == 1);

    internal static IEnumerable<SkillData> GroupsIn(World.World world) => world.Skills.Where(skill => skill.Cards.Count > 1);

    public void Discover(int baseId) => Cards.Add(baseId);

    /// <summary>Cards that fight better together are a group; it is complete with the last of them.</summary>
    public bool HasGroup(World.World world, int group) =>
        world.Skill(group) is { Cards.Count: > 1 } skill && skill.Cards.All(Cards.Contains);

    /// <summary>Nothing is left to discover, nor gems to claim.</summary>
    internal bool IsPaidOff(World.World world) =>
        CardsIn(world).All(card => PaidCards.Contains(card.BaseId)) && GroupsIn(world).All(group => PaidGroups.Contains(group.Id));

    private bool OwesGems(World.World world) =>
        CardsIn(world).Any(card => Cards.Contains(card.BaseId) && !PaidCards.Contains(card.BaseId))
        || GroupsIn(world).Any(group => !PaidGroups.Contains(group.Id) && HasGroup(world, group.Id));

    internal int ClaimCards(Player player, IEnumerable<int> baseIds) => Claim(player, baseIds.Where(Cards.Contains), PaidCards, GemsPerCard);

    internal int ClaimGroups(Player player, IEnumerable<int> groups) =>
        Claim(player, groups.Where(group => HasGroup(player.World, group)), PaidGroups, GemsPerGroup);

    private static int Claim(Player player, IEnumerable<int> discovered, SortedSet<int> paid, int gemsEach)
    {
        int gems = discovered.Count(paid.Add) * gemsEach;
        Refusal.Unless(gems > 0, ErrorCode.NothingToClaim);
        player.Give(Goods.Gems(gems));
        return gems;
    }
}
