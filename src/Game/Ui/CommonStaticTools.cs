namespace Game.Ui;

public static class CommonStaticTools
{
    /// <summary>Tells the player that an event is over and leaves its screens, without waiting for his answer.</summary>
    public static void TimeUpAndGoHome()
    {
        ConfirmationExtension.Tell("error.10897");
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }
}
