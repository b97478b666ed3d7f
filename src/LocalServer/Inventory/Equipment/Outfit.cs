using LocalServer.Battle;
using LocalServer.GuildWar.Classes;

namespace LocalServer.Inventory.Equipment;

/// <summary>What a player's present class wears, and what that adds to battles.</summary>
public static class Outfit
{
    public const int CommonMaterial = 10080;
    public const int RareMaterial = 10081;

    public static List<OwnedEquipment> Worn(Player player) => [.. OfClass(player).Where(piece => piece.IsFitted)];

    public static Torches TorchesOf(Player player) => player.Section<Armoury>().Torches.GetValueOrDefault(PlayerClasses.Of(player));

    /// <summary>The present class wears exactly these pieces from now on. Other classes keep theirs.</summary>
    public static void Fit(Player player, IEnumerable<int> gids)
    {
        List<OwnedEquipment> chosen = [.. gids.Select(gid => player.Section<Armoury>()[gid])];
        List<OwnedEquipment> own = [.. OfClass(player)];
        Refusal.Unless(chosen.TrueForAll(own.Contains), EquipmentError.DoesNotFit);
        Refusal.Unless(chosen.DistinctBy(piece => piece.DataIn(player.World).Part).Count() == chosen.Count, EquipmentError.DoesNotFit);
        own.ForEach(piece => piece.IsFitted = chosen.Contains(piece));
    }

    [AddsToSide]
    public static Side AddTo(Player player, Side side)
    {
        var worn = Worn(player);
        var torches = TorchesOf(player);
        List<EquipmentBonus> bonuses = [.. worn.Select(piece => piece.DataIn(player.World).BonusAt(piece.Level))];

        // Flat bonuses are shared among the squads by their size, which is the same as a percentage of the party's total.
        double attack = bonuses.Sum(bonus => bonus.AttackPercent + 100.0 * bonus.Attack / Math.Max(side.Party.Attack, 1));
        double health = bonuses.Sum(bonus => bonus.HealthPercent + bonus.Defence + 100.0 * bonus.Health / Math.Max(side.Party.Health, 1));
        return side with
        {
            Equipment = [.. worn.Select(piece => piece.ToJson(player.World))],
            EquipmentBonus = attack,
            HealthBonus = side.HealthBonus + health,
            SkillChance = bonuses.Sum(bonus => bonus.SkillChance),
            Suppress = torches.Suppress + bonuses.Sum(bonus => bonus.Suppress),
            Resist = torches.Resist + bonuses.Sum(bonus => bonus.Resist),
        };
    }

    [StartsWith(StartingState.Rich)]
    public static void Collect(Player player)
    {
        player.Give([.. player.World.AllEquipment.Select(piece => Goods.Equipment(piece.Id))]);
        player.Section<Armoury>().Outfitted = [.. Enumerable.Range(1, PlayerClasses.Count)];
    }

    private static IEnumerable<OwnedEquipment> OfClass(Player player) =>
        player.Section<Armoury>().Pieces.Where(piece => piece.DataIn(player.World).Class == PlayerClasses.Of(player));
}
