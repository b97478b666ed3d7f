namespace Game.Inventory.Equipment;

/// <summary>One level of an equipment: what it gives, what it costs to finish and what resolving yields.</summary>
public sealed class GDS_EquipmentLevelInfo
{
    public int id;
    public int level;

    // In per cent.
    public float percentAtk;
    public float percentHp;
    public float proc;
    public float def;

    public int atk;
    public int hp;

    /// <summary>Common material to finish this level.</summary>
    public int shardRequire;

    /// <summary>Rare material to finish this level.</summary>
    public int gemRequire;

    /// <summary>Common material from resolving.</summary>
    public int shardGet;

    public int gemGet20;
    public int gemGet10;
    public int gemGet1;
    public int suppress;
    public int resist;
}
