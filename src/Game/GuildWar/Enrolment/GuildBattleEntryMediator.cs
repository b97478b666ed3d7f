namespace Game.GuildWar.Enrolment;

/// <summary>The leader enrols the guild for the league war.</summary>
[StartupMediator(133, ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY)]
public class GuildBattleEntryMediator(GuildBattleEntryView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "battle_entry";

    public override string GetModuleName() => ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_ENTRY_COMPLETED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, object[] and [int timeId, var times]):
                Push(needBottom: true);
                view.SetContent(timeId, times as IReadOnlyList<GVGEntryTime> ?? []);
                break;
            case (ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_ENTRY_COMPLETED, _):
                new ConfirmationVO(view.GetEnrollResultContent(), "", ConfirmationVO.BUTTON_OK).SetGoneHandler(() => Pop()).ShowConfirmView();
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GuildBattleEntryView.ACTION_CLOSE)
            Pop(bShowNext: data is true);
        else if (actionName == GuildBattleEntryView.ACTION_ESCAPE)
            MainContainer.JNativeQuitGame();
    }
}
