namespace Game.GuildWar.Enrolment;

/// <summary>The leader enrols the guild for the league war.</summary>
[StartupMediator(133, ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY)]
public sealed class GuildBattleEntryMediator(GuildBattleEntryView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "battle_entry";

    public override string GetModuleName() => ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildBattleEntryView.ACTION_CLOSE)
            Pop(bShowNext: data is true);
        else if (actionName == GuildBattleEntryView.ACTION_ESCAPE)
            MainContainer.JNativeQuitGame();
    }

    [Hears(ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY)]
    private void Open(object?[] war)
    {
        if (war is not [int timeId, var times])
            return;
        Push(needBottom: true);
        view.SetContent(timeId, times as IReadOnlyList<GVGEntryTime> ?? []);
    }

    [Hears(ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_ENTRY_COMPLETED)]
    private void TellOfEnrolment() =>
        new ConfirmationVO(view.GetEnrollResultContent(), "", ConfirmationVO.BUTTON_OK).SetGoneHandler(() => Pop()).ShowConfirmView();
}
