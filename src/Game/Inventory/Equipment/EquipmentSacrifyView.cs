namespace Game.Inventory.Equipment;

/// <summary>Shows what the next sacrifice would bring, and makes it.</summary>
[StartupView(117, ApplicationFacade.MODULE_EQUIPMENT_SACRIFY, KeepsDepth = true)]
public sealed class EquipmentSacrifyView : Component
{
    public PictureButton mSacrifyBtn = null!;
    public EquipmentTorches mEquipmentTorches = null!;
    public EquipmentSacrifyAttriChanged mSacrifyChanged = null!;
    public Label rule = null!;
    public Label price = null!;

    /// <summary>The numbers here and on the screen beneath are from before a sacrifice.</summary>
    private bool isOutOfDate;

    public void SetContent(EquipmentSacrifyData current, EquipmentSacrifyData next)
    {
        isOutOfDate = false;
        mSacrifyChanged.SetContent(current, next);
        mEquipmentTorches.SetTorches(current.vo.torch);
        mSacrifyBtn.isEnabled = current.mEnable;
        price.On = current.vo.torch < EquipmentProxy.MostTorches;
        rule.Text = DataStr.getString(price.On ? "eq.sacrifice.rule" : "error.13215");
    }

    private void OnClickSacrifyBtn() => EquipmentProxy.Instance.RequestSacrify(() => (isOutOfDate, mSacrifyBtn.isEnabled) = (true, false));

    private void Close() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_EQUIPMENT_SACRIFY_MANUAL_CLOSE, isOutOfDate);
}
