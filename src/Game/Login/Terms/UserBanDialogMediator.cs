namespace Game.Login.Terms;

/// <summary>Covers the screen when the server has closed the player's account. After a suspension the game starts anew.</summary>
[StartupMediator(65, ApplicationFacade.MODULE_USER_BAN)]
public sealed class UserBanDialogMediator : Mediator
{
    public const string NAME = "UserBanDialogMediator";

    private const float MaskAlpha = 0.6f;

    private readonly UserBanDialogView view;

    public UserBanDialogMediator(UserBanDialogView view)
        : base(NAME, view)
    {
        this.view = view;
        view.endHandler += (_, _) =>
        {
            Show(false);
            SendNotification(ApplicationFacade.RESTART_GAME);
        };
    }

    [Hears(ApplicationFacade.MODULE_USER_BAN)]
    private void TellOfBan(BaseVO reply)
    {
        Show(true);
        view.SetContent(reply);
        SendNotification(ChatConstants.SHOW_CHAT, false);
    }

    private void Show(bool show)
    {
        view.SetActive(show);
        MainContainer.ShowScreenMask(show, defaultAlpha: MaskAlpha);
    }
}
