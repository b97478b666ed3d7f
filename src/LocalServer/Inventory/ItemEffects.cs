namespace LocalServer.Inventory;

/// <summary>What potions and chests do.</summary>
public static class ItemEffects
{
    [ItemUse("AP")]
    [ItemUse("BP")]
    [ItemUse("NAP")]
    [ItemUse("NBP")]
    public static Goods[] Refill(Player player, ItemData item, int count)
    {
        var vigour = player.Section<Vigour>();
        var (points, pace, full) = item.Kind switch
        {
            "AP" => (vigour.Stamina, Vigour.SecondsPerStamina, ItemError.StaminaFull),
            "BP" => (vigour.Mana, Vigour.SecondsPerMana, ItemError.ManaFull),
            "NAP" => (vigour.NightmareStamina, Vigour.SecondsPerStamina, ItemError.StaminaFull),
            _ => (vigour.NightmareMana, Vigour.SecondsPerMana, ItemError.ManaFull),
        };

        // The first one fills it up, so a second would be wasted.
        int missing = points.Limit - points.At(player.Now, pace);
        Refusal.Unless(missing > 0 && count == 1, full);
        points.Change(player.Now, pace, missing);
        return [];
    }

    [ItemUse("Chest")]
    public static Goods[] Open(Player player, ItemData item, int count)
    {
        Refusal.Unless(CanOpen(item), ItemError.NotUsable);
        player.Did(Deed.ChestOpened, count, item.Id);
        return player.GiveLoot(ContentOf(item), count);
    }

    public static bool CanOpen(ItemData item) => Loot.Has(ContentOf(item));

    private static string ContentOf(ItemData chest) => FormattableString.Invariant($"chest.{chest.Id}");
}
