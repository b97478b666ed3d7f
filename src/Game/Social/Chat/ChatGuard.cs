namespace Game.Social.Chat;

/// <summary>The chat is not worth a restart: what goes wrong in it is reported, and the game goes on.</summary>
public static class ChatGuard
{
    public static void Run(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The chat");
            ServerProxy.ReportClientException(exception, ClientErrorType.CHAT_EXCEPTION, bNeedRestart: false, bAllMsg: true);
        }
    }
}
