namespace Game.Inventory.Equipment;

[StartupMediator(125, ApplicationFacade.MODULE_EQUIPMENT_SACRIFY)]
public sealed class EquipmentSacrifyMediator(EquipmentSacrifyView view) : GameModuleMediator("EquipmentSacrify", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EQUIPMENT_SACRIFY;

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_SACRIFY)]
    private void Open()
    {
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(EquipmentProxy.Instance.EquipSacrifydata, EquipmentProxy.Instance.EquipNextSacrifydata);
    }

    [Hears(ApplicationFacade.MODULE_EQUIPMENT_SACRIFY_MANUAL_CLOSE)]
    private void Close(bool showsNext)
    {
        if (isActive)
            Pop(showsNext);
    }
}
