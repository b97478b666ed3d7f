namespace Game.Inventory.Equipment;

/// <summary>What one side of a battle wears, and the damage that it adds.</summary>
public sealed class EquipmentTable : Component
{
    public Label labelAddition = null!;

    /// <summary>A cell for each part.</summary>
    public List<CommonReward> equips = [];

    /// <summary>A tap leads to the choice of class.</summary>
    public bool enableClick;

    public Label? labelName;
    public OTA_Texture? otaFlag;

    /// <param name="addition">In percent.</param>
    /// <param name="flagId">0 for none.</param>
    public void SetContent(List<EquipmentData?>? pieces, int addition, string? name = null, int flagId = 0)
    {
        labelAddition.Text = $"+{Utils.IntToString(addition)}%";
        for (int part = 0; part < equips.Count; part++)
        {
            var piece = pieces?.FindLast(worn => worn != null && (int)worn.part == part);
            equips[part].SetContentCustomly(piece);
        }

        if (name != null)
            labelName?.Text = name;
        if (flagId > 0)
            otaFlag?.SetMiscRes("flag_" + Utils.IntToString(flagId), poolID: AssetPoolId.FLAG);
        else
            otaFlag?.Release();
    }

    private void OnClick()
    {
        if (!enableClick)
            return;

        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_SWITCH_CLASS);
    }
}
