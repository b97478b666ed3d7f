namespace Game.Inventory.Equipment;

[StartupMediator(126, ApplicationFacade.MODULE_EQUIPMENT_CLEANUP)]
public sealed class EquipmentCleanUpMediator(EquipmentCleanUpView mCleanUpView) : GameModuleMediator("equipment_clean_up", mCleanUpView)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_CLEANUP;

    public override void OnRegister() => mCleanUpView.mActionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == EquipmentCleanUpView.ACTION_CLOSE)
            Pop(bShowNext: false);
    }

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_SHOW)]
    private void Open()
    {
        Push(needBottom: true);
        mCleanUpView.SetContent(EquipmentProxy.Instance.EquipCleanUpdata);
    }

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_CLOSE)]
    private void Close() => Pop();
}
