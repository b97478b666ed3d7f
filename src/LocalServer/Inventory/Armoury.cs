namespace LocalServer.Inventory;

/// <summary>The equipment that a player owns.</summary>
public sealed class Armoury : IGoodsKeeper
{
    private const int MostPieces = 500;
    private const int PlayerLevelsPerPieceLevel = 12;

    public List<OwnedEquipment> Pieces { get; set; } = [];

    public int NextGid { get; set; } = 1;

    /// <summary>By class: what its sacrifices have given.</summary>
    public Dictionary<int, Equipment.Torches> Torches { get; set; } = [];

    /// <summary>The classes that have had their first set.</summary>
    public List<int> Outfitted { get; set; } = [];

    /// <summary>The piece of this gid, or a refusal.</summary>
    public OwnedEquipment this[int gid] => Pieces.Find(piece => piece.Gid == gid) ?? throw new Refusal(ErrorCode.NotThere);

    public int Count(Player player, int id) => Pieces.Count(piece => piece.Id == id);

    /// <summary>Pieces without room go to the vault.</summary>
    public void Add(Player player, Goods goods)
    {
        var piece = player.World.Equipment(goods.Id) ?? throw new KeyNotFoundException($"There is no equipment {goods.Id}.");
        int fitting = Math.Clamp(MostPieces - Pieces.Count, 0, goods.Count);
        for (int i = 0; i < fitting; i++)
            Pieces.Add(new OwnedEquipment { Gid = NextGid++, Id = piece.Id });
        if (fitting < goods.Count)
            player.Section<CardVault>().Catch(goods with { Count = goods.Count - fitting });
        player.Did(Deed.EquipmentGained, fitting, piece.Stars);
    }

    public void Take(Player player, Goods goods) =>
        throw new NotSupportedException("A piece is given up by its gid: two of a kind differ in level.");

    /// <summary>They wear a set of their class, the finer one from twice the level at which equipment opens.</summary>
    [AddsToInhabitant(Grows = true)]
    public static void Dress(Player player, Inhabitant inhabitant)
    {
        if (!player.HasUnlocked(Feature.Equipment))
            return;

        var sets = player.World.AllEquipment.Where(piece => piece.Class == inhabitant.Class).GroupBy(piece => piece.Set)
            .OrderBy(set => set.First().Stars);
        var worn = inhabitant.Level < 2 * Unlocks.LevelOf(Feature.Equipment) ? sets.First() : sets.Last();
        player.Section<Armoury>().Pieces.Clear();
        player.Give([.. worn.Select(piece => Goods.Equipment(piece.Id))]);
        foreach (var piece in player.Section<Armoury>().Pieces)
            (piece.IsFitted, piece.Level) = (true, Math.Clamp(inhabitant.Level / PlayerLevelsPerPieceLevel, 1, EquipmentData.MaxLevel));
    }
}
