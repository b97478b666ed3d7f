namespace Game.App.Boot;

/// <summary>Answers the server's demands for a newer version of the game or a restart.</summary>
[CommandFor(19, ApplicationFacade.GAME_TRACK)]
public sealed class GameTrackCommand : SimpleCommand
{
    /// <summary>The player was offered the new version since the last start.</summary>
    public static bool optionalUpgraded;

    private const int LargeFrame = 1;

    private BaseVO tvo = null!;

    /// <summary>The boot waits for the answer to what the sign-in brings.</summary>
    private bool HoldsUpBoot => tvo.action == "UserService.signin";

    public override void Execute(INotification notification)
    {
        if (notification.Body is not BaseVO { track: { } track } reply)
            return;
        tvo = reply;
        if (!Ask(track) && HoldsUpBoot)
            GoOn();
    }

    private bool Ask(TrackVO track)
    {
        if (TutorialState.IsOnScreen)
            return false;
        switch (track.upgrade)
        {
            case TrackVO.UP_FORCE:
                upgradeGame("game.restart.ForceUpgrade", ConfirmationVO.BUTTON_OK, track);
                return true;
            case TrackVO.UP_OPTIONAL when !optionalUpgraded:
                optionalUpgraded = true;
                upgradeGame("game.restart.Upgrade", ConfirmationVO.BUTTON_OK_CANCEL, track);
                return true;
            case not TrackVO.UP_OPTIONAL when track.restart:
                SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.Get("game.restart.ConfigChange"));
                return true;
            default:
                return false;
        }
    }

    private void upgradeGame(string question, int buttons, TrackVO track)
    {
        string text = $"{DataStr.getLocalString(question)}\n\n{track.releaseLogs}";
        new ConfirmationVO(text, "", buttons, confirmUpgradeGame) { frameType = LargeFrame }.ShowConfirmView();
    }

    private void confirmUpgradeGame(bool yes)
    {
        if (yes)
        {
            Browser.Open(ApplicationVO.appUrl ?? "");
            World.RequestQuit();
        }
        else if (HoldsUpBoot)
        {
            GoOn();
        }
    }

    private void GoOn() => SendNotification(ApplicationFacade.PRE_SIGN_UP_OK);
}
