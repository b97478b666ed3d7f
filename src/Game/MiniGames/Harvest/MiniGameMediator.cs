namespace Game.MiniGames.Harvest;

[StartupMediator(160, ApplicationFacade.MODULE_MINIGAME)]
public class MiniGameMediator(MiniGameView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "MiniGameMediator";

    private const int Idle = 0;
    private const int Undecided = 1;
    private const int ItemsLacking = 10152;

    /// <summary>An earlier choice got through, though its answer did not.</summary>
    private const int AlreadyDecided = 10872;

    private int status;

    private static MiniGameProxy Draws => ProxyManager.GetProxy<MiniGameProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_MINIGAME;

    public override void OnRegister() => view.handler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(), ApplicationFacade.OPEN_MINIGAME, ApplicationFacade.MODULE_MINIGAME, ApplicationFacade.MINIGAME_PLAY,
        ApplicationFacade.MINIGAME_RECEIVE_REWARD, ApplicationFacade.MINIGAME_RECEIVE_SEED, ApplicationFacade.RESULT_ERROR_POP_FINISHED,
        MiniGameProxy.REQUEST_FAILED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.OPEN_MINIGAME, _):
                Draws.GetMiniGame();
                break;
            case (ApplicationFacade.MODULE_MINIGAME, MiniGameVO edition):
                if (!isActive)
                    Push();
                view.Begin(edition, refreshCount: true, forceSingle: true);
                status = Idle;
                break;
            case (ApplicationFacade.MINIGAME_PLAY, MiniGameVO play):
                view.SetContent(play);
                status = Undecided;
                SoundHelper.PlaySFX(SoundName.ON_MINIGAME_RECEIVE);
                break;
            case (ApplicationFacade.MINIGAME_RECEIVE_REWARD, MiniGameVO edition):
                view.Begin(edition, refreshCount: true);
                status = Idle;
                ConfirmationExtension.Tell("mg.harvestKeep.desc3");
                break;
            case (ApplicationFacade.MINIGAME_RECEIVE_SEED, MiniGameVO edition):
                bool isSingle = string.IsNullOrEmpty(notification.Type);
                view.Begin(edition, refreshCount: !isSingle);
                if (isSingle)
                    view.OpenSeed();
                status = Idle;
                break;
            case (MiniGameProxy.REQUEST_FAILED, _) when isActive:
                view.RequestFailed();
                break;
            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { code: ItemsLacking or AlreadyDecided }) when isActive:
                SendNotification(ApplicationFacade.OPEN_MINIGAME);
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case MiniGameView.CLOSE:
                Pop();
                break;
            case MiniGameView.SELECT:
                if (status == Idle && data is int option)
                    Draws.PlayMiniGame(option, batch: 0);
                break;
            case MiniGameView.KEEP:
                Draws.KeepReward();
                break;
            case MiniGameView.DISCARD:
                Draws.DiscardReward();
                break;
            default:
                return;
        }

        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
    }

    protected override void OnNewDay()
    {
        // Who is still choosing keeps the choice.
        if (status != Idle)
            return;
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { miniGame: { } edition } home && !home.IsRunning(edition.countdown))
            CommonStaticTools.TimeUpAndGoHome();
        else
            Draws.GetMiniGame();
    }
}
