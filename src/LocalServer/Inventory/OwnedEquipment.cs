namespace LocalServer.Inventory;

/// <summary>One piece of equipment that a player owns.</summary>
public sealed class OwnedEquipment
{
    /// <summary>Names this very piece in every request about it.</summary>
    public int Gid { get; set; }

    /// <summary>The piece in the world's table.</summary>
    public int Id { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>It counts while the player has its class.</summary>
    public bool IsFitted { get; set; }

    /// <summary>Common material that has been put into the present level.</summary>
    public int CommonProgress { get; set; }

    /// <summary>Rare material that has been put into the present level.</summary>
    public int RareProgress { get; set; }

    public EquipmentData DataIn(World.World world) => world.Equipment(Id) ?? throw new KeyNotFoundException($"There is no equipment {Id}.");

    public JsonObject ToJson(World.World world)
    {
        var data = DataIn(world);
        return new JsonObject
        {
            ["gid"] = Gid,
            ["id"] = Id,
            ["equipClass"] = data.Class,
            ["part"] = (int)data.Part,
            ["star"] = data.Stars,
            ["level"] = Level,
            ["slot"] = IsFitted ? 1 : 0,
            ["CommonProgress"] = CommonProgress,
            ["RareProgress"] = RareProgress,
        };
    }
}
