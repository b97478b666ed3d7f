namespace Game.Player.Points;

/// <summary>The screen on which points are spent, and all of them are taken back.</summary>
[StartupMediator(33, ApplicationFacade.MODULE_POINT_DISPATCH)]
public sealed class PointDispatchMediator(PointDispatchView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "PointDispatchMediator";

    /// <summary>The preference that turns 1 once the player has seen this screen. Until then the way here is marked as new.</summary>
    public const string USED_RESET_POINT = "usedResetPoint";

    public const string LESSON = "fte_command_adjust_points";

    public override string GetModuleName() => ApplicationFacade.MODULE_POINT_DISPATCH;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("reset", 0));
    }

    public override void OnModuleSwitchedOut()
    {
        if (Preferences.GetInt(USED_RESET_POINT) != 0)
            return;
        Preferences.SetInt(USED_RESET_POINT, 1);
        Preferences.Save();
    }

    [Hears(ApplicationFacade.MODULE_POINT_DISPATCH)]
    private void Open()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        Push();
        view.SetContent(player);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, LESSON);
    }

    [Hears(ApplicationFacade.MENU_OPTION_LEVEL_UP_OK)]
    private void Save()
    {
        if (!isActive)
            return;
        PlayerInfoProxy.Instance?.addPoints(view.DeltaAP, view.DeltaBP);
        Pop();
    }

    [Hears(ApplicationFacade.MENU_OPTION_POINT_RESET)]
    private void HandleResetPoint()
    {
        if (!PlayerInfoProxy.IsResetPointFunctionUnlock())
        {
            string level = Utils.IntToString(PlayerInfoProxy.GetResetPointFunctionUnlockLevel());
            ConfirmationExtension.Tell("common.unlock.info2", level);
            return;
        }

        const int glass = UseItemConfirmationVO.pointResetItemID;
        string button = CommonProxyProvider.ItemProxy?.GetItemCount(glass) < 1 ? DataStr.getString("confirmDialog.buyAnduse") : "";
        new UseItemConfirmationVO("", glass, 1, false, button, OnAnswer, UseItemType.NormalType) { bForceConfirm = true }.Ask();

        static void OnAnswer(bool yes)
        {
            if (yes)
                PlayerInfoProxy.Instance?.ResetPoint();
        }
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_POINT_RESET_OK)]
    private void ResetPointSucc(ResetPointVO reply)
    {
        if (reply.playerInfo is { } player)
            view.SetContent(player);
        string text = DataStr.getString("common.warning.statrest");
        if (reply.reStoreDeck)
            text += "\n" + DataStr.getString("common.warning.desc");
        ConfirmationExtension.TellText(text);
    }
}
