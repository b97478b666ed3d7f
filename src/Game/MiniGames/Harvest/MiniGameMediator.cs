namespace Game.MiniGames.Harvest;

[StartupMediator(66, ApplicationFacade.MODULE_MINIGAME)]
public sealed class MiniGameMediator(MiniGameView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "MiniGameMediator";

    private const int Idle = 0;
    private const int Undecided = 1;
    private const int ItemsLacking = 10152;

    /// <summary>An earlier choice got through, though its answer did not.</summary>
    private const int AlreadyDecided = 10872;

    /// <summary>An edition ends at midnight, but what the home screen knows of that may come a little later.</summary>
    private const int LatestEnd = 5;

    private int status;

    /// <summary>The day has brought tickets, and perhaps another edition, that the screen doesn't know of.</summary>
    private bool isBehind;

    private static MiniGameProxy Draws => ProxyManager.GetProxy<MiniGameProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_MINIGAME;

    public override void OnRegister() => view.handler = this;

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

    protected override void LoadAgain() => isBehind = true;

    /// <summary>Whoever is still choosing keeps the choice, and a ticket arrives at its counter first.</summary>
    [Hears(ApplicationFacade.GAME_TICK)]
    private void CatchUp()
    {
        if (!isBehind || !isPeek || status != Idle || view.dialog.Active || !MainContainer.instance!.rootCamera.TakesTouches)
            return;
        isBehind = false;
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { miniGame: { } edition } home && !home.IsRunning(edition.countdown - LatestEnd))
            CommonStaticTools.TimeUpAndGoHome();
        else
            Reload.Begin(this, Draws.GetMiniGame);
    }

    [Hears(ApplicationFacade.OPEN_MINIGAME)]
    private void AskForEdition() => Draws.GetMiniGame();

    [Hears(ApplicationFacade.MODULE_MINIGAME)]
    private void Open(MiniGameVO edition)
    {
        if (!isActive)
            Push();
        view.Begin(edition, forceSingle: !IsLoadedAgain);
        (status, isBehind) = (Idle, false);
    }

    [Hears(ApplicationFacade.MINIGAME_PLAY)]
    private void ShowDrawn(MiniGameVO play)
    {
        view.SetContent(play);
        status = Undecided;
        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_RECEIVE);
    }

    [Hears(ApplicationFacade.MINIGAME_RECEIVE_REWARD)]
    private void ShowKept(MiniGameVO edition)
    {
        view.Begin(edition);
        status = Idle;
        ConfirmationExtension.Tell("mg.harvestKeep.desc3");
    }

    /// <param name="draw">Which kind of draw ended; nothing for a single one.</param>
    [Hears(ApplicationFacade.MINIGAME_RECEIVE_SEED)]
    private void ShowTickets(MiniGameVO edition, string? draw)
    {
        bool isSingle = string.IsNullOrEmpty(draw);
        view.Begin(edition, hasTicket: isSingle);
        if (isSingle)
            view.OpenSeed();
        status = Idle;
    }

    [Hears(MiniGameProxy.REQUEST_FAILED)]
    private void GiveUp()
    {
        if (isActive)
            view.RequestFailed();
    }

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void StartOver(BaseVO refusal)
    {
        if (isActive && refusal.code is ItemsLacking or AlreadyDecided)
            SendNotification(ApplicationFacade.OPEN_MINIGAME);
    }
}
