namespace Game.App.Container;

// The one way to begin the game anew without ending the program.
public partial class MainMediator
{
    private ConfirmationVO? announcement;

    /// <summary>From here on no request goes out. With a text the player reads it first.</summary>
    [Hears(ApplicationFacade.RESTART_GAME)]
    private void RestartGame(string? text)
    {
        KeepWork();
        DServerConnection.connectionEnabled = false;
        MainContainer.ForgetRequests();
        if (string.IsNullOrEmpty(text))
        {
            confirmRestartGame();
            return;
        }

        // The player is still reading why, and one reason is enough.
        if (announcement != null)
            return;
        // Whatever locked the screen won't come back to free it.
        MainContainer.DisableTouch(false);
        announcement = new ConfirmationVO(text, "", ConfirmationVO.BUTTON_OK).SetGoneHandler(confirmRestartGame);
        announcement.ShowConfirmView();
    }

    private void confirmRestartGame()
    {
        DServerConnection.connectionEnabled = false;
        SendNotification(ApplicationFacade.GAME_WILL_RESTART);
        SoundHelper.StopBG();
        ScenesMgr.LoadScene(ScenesMgr.SCENE_NAME_LOADING);
    }

    /// <summary>A screen that fails at it keeps the game neither from ending nor from beginning anew.</summary>
    private void KeepWork()
    {
        try
        {
            SendNotification(ApplicationFacade.KEEP_WORK);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "Keeping the player's work");
        }
    }
}
