namespace Game.Data;

/// <summary>Tells the player when the disk keeps the game from being saved.</summary>
[StartupModel(94)]
public sealed class DiskProxy() : Proxy("DiskProxy")
{
    private const int PauseMs = 500;

    private readonly List<string> unread = [];
    private ConfirmationVO? shown;
    private bool isWaiting;

    public override void OnRegister() => DiskTrouble.Listener = (fault, path) =>
    {
        unread.Add(DataStr.getLocalString($"disk.{fault}", path));
        shown = null;
        Show();
    };

    /// <summary>
    /// A warning takes the place of the one on the screen. So these are shown together, wait until another one is read, and come
    /// back when another one has taken their place.
    /// </summary>
    private void Show()
    {
        if (unread.Count == 0)
            return;
        var dialog = ApplicationFacade.Instance.RetrieveMediator(WarningDialogMediator.NAME) as WarningDialogMediator;
        bool isFree = dialog is not { IsOpen: true } || dialog.data?.confirmCallBack?.Target == this;
        if (isFree && (shown == null || dialog?.data != shown))
        {
            shown = new ConfirmationVO(string.Join('\n', unread), "", ConfirmationVO.BUTTON_OK, HearOfReading);
            SendNotification(ApplicationFacade.SHOW_WARNING, shown);
        }

        if (isWaiting)
            return;
        isWaiting = true;
        FPSDisplay.SetTimeout(PauseMs, () =>
        {
            isWaiting = false;
            Show();
        });
    }

    private void HearOfReading(bool isOk) => unread.Clear();
}
