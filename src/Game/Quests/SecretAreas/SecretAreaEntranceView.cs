namespace Game.Quests.SecretAreas;

[StartupView(133, ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE)]
public sealed class SecretAreaEntranceView : Component
{
    public OTA_Texture otaBackground = null!;
    public Label labelTip = null!;
    public Label labelItemNum = null!;
    public ItemIcon otaItemIcon = null!;
    public SecretAreaCostPrompt costPrompt = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private int ticket;

    public void SetContent(SecretAreaEntranceVO status)
    {
        labelTip.Text = DataStr.getString("SecretArea.window.02", $"{status.lose_times}/{status.can_lose}");
        ticket = status.ticket_id;
        otaItemIcon.ShowItem(ticket);
    }

    protected override void Created() => labelItemNum.Counts(() => ticket);

    private void OnClickBackground() => actionHandler?.handleAction(SecretAreaConstants.AC_ENTRANCE_CLICK_BG);
}
