namespace Game.Battle.Records;

/// <summary>What both sides wear, and the damage that it adds in percent.</summary>
public sealed class EquipVersusVO
{
    public List<EquipmentData?>? self;
    public List<EquipmentData?>? rival;
    public int selfHurt;
    public int rivalHurt;
}
