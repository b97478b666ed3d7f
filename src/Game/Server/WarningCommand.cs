namespace Game.Server;

/// <summary>Shows the server's warnings and, when it wants to know, tells it that they were read.</summary>
[CommandFor(18, ApplicationFacade.RESULT_WARNING)]
public sealed class WarningCommand : SimpleCommand
{
    /// <summary>Warnings from this code on need no answer.</summary>
    private const int UnconfirmedMin = 10000;

    public override void Execute(INotification notification)
    {
        if (notification.Body is not BaseVO { warnings: { Count: > 0 } warnings })
            return;

        string text = string.Join('\n', warnings.Select(Text));
        SendNotification(ApplicationFacade.SHOW_WARNING, new ConfirmationVO(text, "", ConfirmationVO.BUTTON_OK, _ =>
        {
            if (warnings.Any(warning => warning.code < UnconfirmedMin))
                ServerProxy.ReportClientWarning(warnings);
        }));
    }

    private static string Text(WarningVO warning) =>
        ErrorText.Get(FormattableString.Invariant($"warning.{warning.code}"), warning.args?.ToArray() ?? []);
}
