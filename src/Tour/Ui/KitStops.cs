namespace Tour.Ui;

public sealed class KitStops
{
    [Stop("kit")]
    private static void Kit(Visit visit) => visit.Show("Views/Gallery");

    [Stop("dialog.input")]
    private static void Input(Visit visit) => visit
        .Send(ApplicationFacade.MODULE_SINGLE_INPUT, new SingleInputVO("What is your name?", "Maud", 20, null))
        .See<SingleInputView>();

    [Stop("dialog.question")]
    private static void Question(Visit visit) => visit.Tap("Quests").See<DailyQuestView>()
        .Send(ApplicationFacade.SHOW_CONFIRMATION, new ConfirmationVO("Give up all five?", "", ConfirmationVO.BUTTON_OK_CANCEL))
        .See<ConfirmDialogView>().LeaveBy(() => visit.Tap("@common.cancel"));

    [Stop("dialog.warning")]
    private static void Warning(Visit visit) => visit
        .Send(ApplicationFacade.SHOW_WARNING, new ConfirmationVO("The gate closes soon.", "Tip", ConfirmationVO.BUTTON_OK))
        .See<ConfirmDialogView>();

    [Stop("dialog.message")]
    private static void Message(Visit visit) => visit
        .Send(ApplicationFacade.SHOW_COMMON_INFO, new CommonInfoTipVO("The gate closes soon.", 5, -400)).See<CommonInfoView>();

    [Stop("download")]
    private static void Download(Visit visit) => visit.Show("Views/DownloadView");

    [Stop("download.mends")]
    private static void DownloadOfMends(Visit visit) => visit.Show("Views/HotfixDownloadView");
}
