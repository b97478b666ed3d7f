namespace Game.Base;

/// <summary>Asks the player whether to quit.</summary>
internal sealed class DesktopActivity : INativeObject
{
    public const string ClassName = "activity.PLIXBaseActivity";

    /// <summary>Who waits for the back key also knows how to end the game properly.</summary>
    private const string EscapeObject = "EscapeResponse";

    public object? Call(string method, params object?[] arguments)
    {
        if (method == "QuitGame" && arguments is [string question, string ok, string cancel])
            Ask(question, ok, cancel);
        return null;
    }

    private static void Ask(string question, string ok, string cancel)
    {
        // Before the main scene no dialog could ask.
        if (!ApplicationFacade.Instance.InMainScene)
        {
            World.RequestQuit();
            return;
        }

        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SHOW_CONFIRMATION,
            new ConfirmationVO(question, "", ConfirmationVO.BUTTON_OK_CANCEL, Answer) { okKey = ok, cancelKey = cancel });
    }

    private static void Answer(bool yes)
    {
        if (!yes)
            return;
        if (World.Find(EscapeObject) is { } escape)
            escape.Send("Push", "");
        else
            World.RequestQuit();
    }
}
