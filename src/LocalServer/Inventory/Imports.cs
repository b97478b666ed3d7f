namespace LocalServer.Inventory;

/// <summary>How many of a player's things came along from another realm. Those from this one are used up first.</summary>
public sealed class Imports
{
    /// <summary>By <see cref="Goods.Kind"/>.</summary>
    public Dictionary<string, int> Counts { get; set; } = [];

    public int Of(Goods goods) => Counts.GetValueOrDefault(goods.Kind);

    /// <summary>Only this many are left of a thing.</summary>
    public void Limit(Goods left)
    {
        if (left.Count == 0)
            Counts.Remove(left.Kind);
        else if (Of(left) > left.Count)
            Counts[left.Kind] = left.Count;
    }

    [OnLeaving]
    public static void Pack(Player player)
    {
        player.Section<Backpack>().Imports.Mark(player.Section<Backpack>().All);
        player.Section<CardVault>().Imports.Mark(player.Section<CardVault>().Stacks);
    }

    private void Mark(IEnumerable<Goods> all) =>
        Counts = Goods.Sum(all.Select(goods => goods with { Special = 0 })).ToDictionary(goods => goods.Kind, goods => goods.Count);
}
