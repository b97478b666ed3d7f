using LocalServer.Inventory;

namespace LocalServer.Rewards;

/// <summary>Draws from the named tables that the modes keep in their files "loot.table".</summary>
public static class Loot
{
    /// <summary>What this many draws from the table bring, equal things added up.</summary>
    public static Goods[] Roll(string table, Random luck, int times = 1)
    {
        var rows = LootTables.Named(table);
        int allWeight = rows.Sum(row => row.Weight);
        var won = new List<Goods>();
        for (int i = 0; i < times; i++)
        {
            foreach (var row in rows.Where(row => row.IsCertain))
                won.AddRange(row.Roll(luck));
            if (allWeight > 0)
                won.AddRange(rows[Pick(rows.Select(row => row.Weight), luck.Next(allWeight))].Roll(luck));
        }

        return Goods.Sum(won);
    }

    /// <summary>Draws with the player's luck and gives what was drawn.</summary>
    public static Goods[] GiveLoot(this Player player, string table, int times = 1)
    {
        var won = Roll(table, player.Random, times);
        player.Give(won);
        return won;
    }

    /// <summary>
    /// Gives what a quest or a battle has brought. It alone may have to wait in the vault: chests do while the backpack's pages are full.
    /// </summary>
    public static void GiveFinds(this Player player, params ReadOnlySpan<Goods> finds)
    {
        foreach (var goods in finds)
        {
            int fitting = goods.Type == GoodsType.Item ? Math.Min(goods.Count, player.Section<Backpack>().RoomFor(player, goods.Id)) : goods.Count;
            if (fitting > 0)
                player.Give(goods with { Count = fitting });
            if (fitting < goods.Count)
                player.Section<CardVault>().Catch(goods with { Count = goods.Count - fitting });
        }
    }

    /// <summary>All that one draw can bring, in the order of the table, further tables unfolded.</summary>
    public static IReadOnlyList<LootChance> Preview(string table)
    {
        var rows = LootTables.Named(table);
        double allWeight = rows.Sum(row => row.Weight);
        return [.. rows.SelectMany(row => row.Chances(row.IsCertain ? 1 : row.Weight / allWeight))];
    }

    /// <summary>The preview as the reward pop-up lists it: a row for each tier, the best first.</summary>
    public static JsonArray DescribeTiers(string table) => Wire.List(Preview(table)
        .GroupBy(chance => chance.Tier)
        .OrderBy(tier => tier.Key)
        .Select(tier => new JsonObject
        {
            ["rare"] = tier.Key,
            ["cardId"] = string.Join(',', tier.Select(chance => chance.Goods.Kind).Distinct()),
        }));

    public static bool Has(string table) => LootTables.Names.Contains(table);

    /// <summary>The index of the weight on which a lot below the sum of all weights falls.</summary>
    internal static int Pick(IEnumerable<int> weights, int lot)
    {
        int index = 0;
        foreach (int weight in weights)
        {
            lot -= weight;
            if (lot < 0)
                break;
            index++;
        }

        return index;
    }
}
