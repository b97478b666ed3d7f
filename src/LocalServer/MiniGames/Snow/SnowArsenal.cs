namespace LocalServer.MiniGames.Snow;

/// <summary>The five weapons that a player can choose from.</summary>
public sealed class SnowArsenal
{
    public const int Throws = 3;

    private const int Places = 5;

    /// <summary>Of the cards that weapons ask for.</summary>
    private const int MostStars = 6;

    public List<SnowWeapon> Weapons { get; set; } = [];
    public int LastId { get; set; }

    /// <summary>How far the player has evolved each card that they own, by its base id.</summary>
    public static Dictionary<int, int> CardsOf(Player player) => player.Section<CardCollection>().Cards
        .Select(card => player.World.Card(card.Id))
        .GroupBy(card => card.BaseId, card => card.EvolveLevel)
        .ToDictionary(forms => forms.Key, forms => forms.Max());

    /// <summary>
    /// Fills the free places. The player can always throw three without paying: cards for the first weapons are drawn from
    /// their own, those for the others from the whole world. Weapons whose cards have been sold or fed make room for that.
    /// </summary>
    public void Refill(Player player)
    {
        var owned = CardsOf(player);
        SnowWeapon[] idle = [.. Weapons.Where(weapon => !IsHeld(player, weapon, owned))];
        foreach (var weapon in idle.Take(idle.Length - (Places - Throws)))
            Weapons.Remove(weapon);
        while (Weapons.Count < Places)
        {
            bool isOwn = Weapons.Count(weapon => IsHeld(player, weapon, owned)) < Throws;
            var type = DrawType(player.Random);
            int[] pool = isOwn
                ? [.. owned.Keys]
                : [.. player.World.Cards.Where(card => card is { EvolveLevel: <= 2, IsLesson: false, Star: <= MostStars }).Select(card => card.Id)];
            Weapons.Add(new SnowWeapon(LastId = SnowWeapon.NextId(LastId), type, [.. Draw(pool, CostOf(type), player.Random)]));
        }
    }

    /// <summary>Takes the three chosen weapons, each from one of the two lists, and pays for those that are bought.</summary>
    public SnowWeapon[] Take(Player player, int[] own, int[] bought)
    {
        Refusal.Unless(own.Length == Throws && bought.Length == Throws, ErrorCode.Malformed);
        var held = CardsOf(player);
        var chosen = new SnowWeapon[Throws];
        for (int i = 0; i < Throws; i++)
        {
            Refusal.Unless(own[i] == 0 != (bought[i] == 0), ErrorCode.Malformed);
            int place = Weapons.FindIndex(weapon => weapon.Id == own[i] + bought[i]);
            Refusal.Unless(place >= 0, SnowError.WeaponGone);
            chosen[i] = Weapons[place];
            Weapons.RemoveAt(place);
            Refusal.Unless(own[i] == 0 || IsHeld(player, chosen[i], held), SnowError.CardsMissing);
        }

        if (bought.Count(id => id != 0) is > 0 and var count)
            player.Pay(Goods.Item(SnowFight.ReadyMade, count));
        return chosen;
    }

    private static IEnumerable<int> Draw(int[] pool, int count, Random luck) => pool.Length == 0 ? [] : luck.GetItems(pool, count).Distinct();

    private static int CostOf(SnowWeapon.Kind type) => type switch
    {
        SnowWeapon.Kind.Wand => 3,
        SnowWeapon.Kind.Arrow or SnowWeapon.Kind.Health => 2,
        _ => 1,
    };

    private static bool IsHeld(Player player, SnowWeapon weapon, Dictionary<int, int> owned) =>
        weapon.Cards.Select(player.World.Card).All(card => owned.GetValueOrDefault(card.BaseId) >= card.EvolveLevel);

    /// <summary>Never two shields or two mugs at once, so that there is always something to throw.</summary>
    private SnowWeapon.Kind DrawType(Random luck)
    {
        SnowWeapon.Kind[] choice =
        [
            SnowWeapon.Kind.Sword, SnowWeapon.Kind.Sword, SnowWeapon.Kind.Arrow, SnowWeapon.Kind.Arrow, SnowWeapon.Kind.Wand,
            .. new[] { SnowWeapon.Kind.Shield, SnowWeapon.Kind.Health }.Where(type => Weapons.TrueForAll(weapon => weapon.Type != type)),
        ];
        return choice[luck.Next(choice.Length)];
    }
}
