namespace Game.Inventory.Equipment;

/// <summary>The tooltip of a piece of equipment.</summary>
public sealed class EquipmentPreview : EquipmentTip
{
    private static EquipmentPreview? instance;

    public Label EquipName = null!;
    public Label LVValue = null!;
    public Label Restriction = null!;
    public Label Resistance = null!;
    public List<Sprite> Stars = [];
    public OTA_Texture ClassIcon = null!;

    /// <inheritdoc cref="EquipmentTip.Open"/>
    public static void ShowPreview(
        ViewObject? trigger, EquipmentData equip, Vector3 targetPos, Vector3 offset, ViewObject? trans = null, Action<ViewObject>? closeCB = null)
    {
        instance = instance.OrNone() ?? EquipmentViews.Make<EquipmentPreview>("EquipmentPreview");
        instance.Open(trigger, targetPos, offset, trans, closeCB);
        instance.SetContent(equip);
    }

    /// <summary>Shows the piece of a slot, which is lit meanwhile.</summary>
    public static void ShowBeside(StorageItem slot)
    {
        if (slot.data is not EquipmentData piece)
            return;
        ShowPreview(slot.Object, piece, slot.LocalPosition, new Vector3(Bounds.Of(slot).Size / 2, 0), slot.Object, _ => slot.TurnOffHighLight());
        slot.HighLight();
    }

    public static void ClosePreview() => instance.OrNone()?.Close();

    private void SetContent(EquipmentData equip)
    {
        EquipName.Text = equip.fix_name;
        LVValue.Text = Utils.IntToString(equip.level);
        foreach ((int place, var star) in Stars.Index())
            star.SetActive(place < equip.star);
        Restriction.Text = Bonus("eq.bonus.suppress", equip.LevelInfo?.suppress);
        Resistance.Text = Bonus("eq.bonus.resist", equip.LevelInfo?.resist);
        ClassIcon.SetMiscRes(ClassesMediator.GetSmallClassSpriteName(equip.equipClass), needActive: true);

        static string Bonus(string key, int? value) => $"{DataStr.getString(key)} [0017B0] + {Utils.IntToString(value ?? 0)}";
    }
}
