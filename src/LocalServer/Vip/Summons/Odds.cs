using System.Globalization;
using Engine.Text;
using LocalServer.Cards;

namespace LocalServer.Vip.Summons;

/// <summary>Draws a card from a summon's loot table, and tells the odds from the same rows.</summary>
public static class Odds
{
    /// <summary>The cards of a table in groups of equal stars, the best first, each card with its chance.</summary>
    public static List<IGrouping<int, LootChance>> ByStars(CardBook cards, string table) =>
        [.. Loot.Preview(table).GroupBy(chance => cards.Find(chance.Goods.Id)!.Star).OrderByDescending(group => group.Key)];

    /// <summary>
    /// The marked card comes <paramref name="rate"/> times as often at the cost of the others with its stars, so the odds of
    /// each number of stars stay as they are shown.
    /// </summary>
    /// <param name="target">A card of the table, or 0.</param>
    public static int Draw(World.World world, string table, Random luck, int target = 0, int rate = 1)
    {
        int drawn = Loot.Roll(table, luck)[0].Id;
        if (target == 0 || world.Card(drawn).Star != world.Card(target).Star)
            return drawn;

        var peers = ByStars(world.Book<CardBook>(), table).First(group => group.Key == world.Card(target).Star);
        double share = peers.Where(peer => peer.Goods.Id == target).Sum(peer => peer.Chance) / peers.Sum(peer => peer.Chance);
        return luck.NextDouble() * (1 - share) < (rate - 1) * share ? target : drawn;
    }

    /// <summary>"2.5%", and "2,5%" in a German text.</summary>
    public static string Percent(double chance, string language) => Numerals.Write(Math.Round(chance * 100, 2), language) + "%";

    /// <summary>A text in the player's language with its placeholders filled.</summary>
    internal static string Fill(this Request request, string key, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, request.World.TextOf(key, request.Language), values);
}
