namespace Game.Inventory.Equipment;

/// <summary>One condition that equipment is picked by.</summary>
public struct EquipmentFilterStruct
{
    public EquipmentFilterKey Key;

    /// <summary>The class to compare with, for <see cref="EquipmentFilterKey.EFK_Class"/>.</summary>
    public int CompareTarget;

    /// <summary>How a piece's class relates to the target; with "equal", fitted pieces are those asked for.</summary>
    public RelationalOperation Relation;

    public readonly bool Matches(EquipmentData equip) => Key switch
    {
        EquipmentFilterKey.EFK_Fitted => equip.IsFitted(-1) == Relation.HasFlag(RelationalOperation.RO_Equal),
        EquipmentFilterKey.EFK_Class => Relation.HasFlag(equip.equipClass.CompareTo(CompareTarget) switch
        {
            > 0 => RelationalOperation.RO_Bigger,
            0 => RelationalOperation.RO_Equal,
            _ => RelationalOperation.RO_Less,
        }),
        _ => false,
    };
}
