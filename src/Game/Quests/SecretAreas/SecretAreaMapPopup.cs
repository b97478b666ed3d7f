namespace Game.Quests.SecretAreas;

/// <summary>Shows a treasure, or what the player leaves with.</summary>
public sealed class SecretAreaMapPopup : Component
{
    public Label labelTop = null!;
    public Label labelTip = null!;
    public Label labelBot = null!;
    public SecretAreaSlots items = null!;
    public ViewObject buttonClose = null!;

    /// <summary>Behind what has just been won, in place of the tray.</summary>
    public ViewObject shine = null!;

    public ViewObject tray = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private string actionConfirm = SecretAreaConstants.AC_MAP_PROMPT_POP;

    public void ShowPreview(Dictionary<string, int>? drop) =>
        Show(drop, "SecretArea.window.11", null, null, SecretAreaConstants.AC_MAP_PROMPT_POP, canClose: true);

    public void ShowClaim(Dictionary<string, int>? drop) => Show(
        drop, "SecretArea.window.11", "common.progresssummon.popupdec1", "common.progresssummon.popupdec2", SecretAreaConstants.AC_MAP_REFRESH,
        canClose: false, isWon: true);

    public void ShowKickOut(Dictionary<string, int>? kept) =>
        Show(kept, "SecretArea.window.07", "SecretArea.window.05",
            "SecretArea.window.09", SecretAreaConstants.AC_MAP_SETTLEMENT_REQ, canClose: false);

    public void ShowSettlement(Dictionary<string, int>? drops) =>
        Show(drops, "SecretArea.window.06", "SecretArea.window.05", "SecretArea.window.08", SecretAreaConstants.AC_MAP_SETTLEMENT_REQ, canClose: true,
            isWon: true);

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    private static string TextOf(string? key) => key == null ? "" : DataStr.getString(key);

    private void Show(Dictionary<string, int>? drop, string top, string? tip, string? bottom, string confirm, bool canClose,
        bool isWon = false)
    {
        (shine.Active, tray.Active) = (isWon, !isWon);
        SetActive(true);
        items.Show(drop);
        (labelTop.Text, labelTip.Text, labelBot.Text) = (TextOf(top), TextOf(tip), TextOf(bottom));
        actionConfirm = confirm;
        buttonClose.Active = canClose;
    }

    private void OnConfirm() => actionHandler?.handleAction(actionConfirm);

    private void OnClose() => actionHandler?.handleAction(SecretAreaConstants.AC_MAP_PROMPT_POP);
}
