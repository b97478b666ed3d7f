namespace Game.Inventory.Equipment;

/// <summary>Offers to put out the torches of the class for common material.</summary>
[StartupView(118, ApplicationFacade.MODULE_EQUIPMENT_CLEANUP, KeepsDepth = true)]
public sealed class EquipmentCleanUpView : Component
{
    public const string ACTION_CLOSE = "close";

    public PictureButton mCleanUpBtn = null!;
    public Label mShardReturnTxt = null!;
    public ItemIcon materialIcon = null!;
    public EquipmentTorches mEquipmentTorches = null!;

    [SetByCode] public IActionHandler? mActionHandler;

    public void SetContent(EquipmentCleanUpData data)
    {
        mShardReturnTxt.Text = DataStr.getString("eq.clear.shardsReturn", data.vo.RawMaterialA);
        materialIcon.ShowItem(EquipmentProxy.CommonMaterial);
        mEquipmentTorches.SetTorches(data.vo.torch);
        mCleanUpBtn.isEnabled = data.mEnable;
    }

    private void OnCleanUp() => EquipmentProxy.Instance.RequestCleanUp();

    private void Close() => mActionHandler?.handleAction(ACTION_CLOSE, sender: Object);
}
