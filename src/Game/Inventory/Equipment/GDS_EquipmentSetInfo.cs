using System.Globalization;

namespace Game.Inventory.Equipment;

/// <summary>Equipment that belongs together, and the raises for two and for four fitted pieces.</summary>
public sealed class GDS_EquipmentSetInfo
{
    /// <summary><see cref="group"/> as numbers.</summary>
    [NotOnWire] public List<int>? groupIds;

    /// <summary>Equipment ids joined by ",".</summary>
    public string? group;

    public int atkEffectRaise2;
    public int hpEffectRaise2;
    public int atkEffectRaise4;
    public int hpEffectRaise4;

    public void fixData()
    {
        if (groupIds is { Count: > 0 } || string.IsNullOrEmpty(group))
            return;

        groupIds = [.. group.Split(',').Select(id => int.Parse(id, CultureInfo.InvariantCulture))];
    }
}
