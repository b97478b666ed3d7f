namespace Game.Inventory.Equipment;

/// <summary>A piece of class equipment that a player owns.</summary>
public sealed class EquipmentData : RewardItemVO
{
    private const int FittedBit = 1;

    /// <summary>The player class that the piece belongs to.</summary>
    public int equipClass;

    public EquipmentPart part;
    public int star;
    public int level;

    /// <summary>Bit 0 is set while the piece is fitted.</summary>
    public int slot;

    /// <summary>The equipment's id in the static data; <c>gid</c> names this piece.</summary>
    public int id;

    // Material already put into the current level.
    public int CommonProgress;
    public int RareProgress;

    [NotOnWire] public bool belongsToCurrentClass = true;

    /// <summary>The set that the piece belongs to; -1 when the static data lacks it.</summary>
    public int SetId => GDSProxy.Instance.GetEquipmentSetId(subtype);

    /// <summary>What it gives and costs at its level; null when the static data lacks that.</summary>
    public GDS_EquipmentLevelInfo? LevelInfo => GDSProxy.Instance.GetEquipmentLevelInfo(subtype, level);

    /// <summary>From here on the piece counts as an item whose id lies in the range of equipment.</summary>
    public override void fixData()
    {
        // Both come first, or a piece that arrives with its id alone would be named and drawn as nothing.
        if (subtype < 1 && id > 0)
            subtype = id;
        type = GDS_TYPE.T_ITEM;
        base.fixData();
        if (GDSProxy.Instance.gdsVO?.EquipmentGeneralInfo?.GetValueOrDefault(Utils.IntToString(id)) is { } info)
            (star, part) = (info.star, info.part);
    }

    /// <summary>Whether the piece is fitted, for any class when <paramref name="matchClass"/> is negative.</summary>
    public bool IsFitted(int matchClass) =>
        (slot & FittedBit) != 0 && (matchClass < 0 || matchClass == equipClass);

    public void SetFit(bool bFitted) => slot = bFitted ? slot | FittedBit : slot & ~FittedBit;
}
