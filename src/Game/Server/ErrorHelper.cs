using System.Diagnostics.CodeAnalysis;

namespace Game.Server;

public static class ErrorHelper
{
    /// <summary>Raises the error; in a development build its text is shown as well.</summary>
    [DoesNotReturn]
    public static void ShowError(Exception exception)
    {
        if (Versions.isDevelop)
        {
            string text = exception.Message + "\n" + exception.StackTrace;
            new ConfirmationVO(text, null, ConfirmationVO.BUTTON_OK_CANCEL).ShowConfirmView();
        }

        throw exception;
    }
}
