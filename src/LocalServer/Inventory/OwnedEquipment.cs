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
}
