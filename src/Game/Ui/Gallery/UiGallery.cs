namespace Game.Ui.Gallery;

/// <summary>Gives the widgets of the gallery's views something to show.</summary>
public sealed class UiGallery : Component
{
    private const string LongText = """
        The gate of the old keep has been shut for a hundred years. Tonight a light was seen behind it.

        Take four cards that you trust. What waits there wakes slowly, but it does not tire, and it knows every hero who fell before its door.

        [FFE9A0]Reward[-]: a chest of the keep, once a day.
        [FFE9A0]Loss[-]: ten stamina, and perhaps your sleep.

        Guild friends may come along. Whoever deals the last blow opens the chest; the others share what falls out of it.

        The keep closes again at midnight. Heroes who are still inside then find the way out by themselves, though nobody has told us how.
        """;

    /// <summary>Each shows another kind of question.</summary>
    public ConfirmDialogView[] dialogs = [];

    public CountDown[] countDowns = [];
    public JumpingNumber[] numbers = [];
    public NumberAdjustmentController[] pickers = [];
    public NumberKeyboard? keyboard;
    public TimeRecoverLabel[] recoveries = [];
    public HpSlider? health;
    public BadgeIcon? badge;
    public EXT_PrintWriter? writer;
    public UITimer? timer;
    public TimerLabel? clock;
    public UITabList? tabs;
    public TabPanel? pages;
    public ViewObject[] pageContents = [];
    public ItemFlyControl? shower;
    public ViewObject? counter;
    public CurtainContainer? curtains;

    protected override void FirstShown()
    {
        FillDialogs();
        FillNumbers();
        FillTabs();
        curtains?.ShowAnimation();
        // By then there are enough of them.
        CallLater(LetItemsFly, 0.5f);
    }

    private void LetItemsFly() => shower?.ShowRewardItemFly(30, counter!.Position, null);

    private void FillDialogs()
    {
        ConfirmationVO[] questions =
        [
            Ask("Really summon for 300 gems?\n[B9ABD3]You will receive one card of 4 stars or more.[-]").SetShowToggle(true),
            Ask("Your deck was saved.").SetButtonStatus(ConfirmationVO.BUTTON_OK),
            Ask(LongText).SetButtonStatus(ConfirmationVO.BUTTON_OK),
            Ask(LongText),
        ];
        questions[0].bottomtips = "You have 1240 gems";
        questions[3].frameType = 1;
        for (int i = 0; i < dialogs.Length; i++)
            dialogs[i].SetContent(questions[i % questions.Length]);
    }

    private static ConfirmationVO Ask(string text) => new(text, "", ConfirmationVO.BUTTON_OK_CANCEL);

    private void FillNumbers()
    {
        float[] seconds = [95, 3725, 90061, 45];
        for (int i = 0; i < countDowns.Length; i++)
            countDowns[i].CountDownSecond = seconds[i % seconds.Length];
        foreach (var number in numbers)
            number.number = 12450;
        if (numbers.Length > 1)
            numbers[1].maxNumber = 20000;
        int[] chosen = [5, 1, 80];
        for (int i = 0; i < pickers.Length; i++)
        {
            pickers[i].Min = 1;
            pickers[i].Max = 99;
            pickers[i].SetCurrent(chosen[i % chosen.Length]);
        }

        keyboard?.SetContent(250);
        keyboard?.SetNumber(25, true);
        recoveries.ElementAtOrDefault(0)?.Init(3, 5, 300, 120);
        recoveries.ElementAtOrDefault(1)?.Init(0, 5, 300, 120);
        recoveries.ElementAtOrDefault(2)?.Init(5, 5, 300, 120);
        if (health != null)
            health.sliderValue = 0.35f;
        if (badge != null)
            badge.text = "99 new";
        writer?.SetText("A light was seen behind the gate of the old keep.");
        clock?.Init(90061);
        if (timer != null)
            timer.Time = 90061;
    }

    private void FillTabs()
    {
        tabs?.MarkAsSelected(1);
        tabs?.DisableTab(3, true);
        for (int i = 0; i < pageContents.Length; i++)
            pages?.AddPage($"page{i}", $"Page {i + 1}", pageContents[i]);
    }
}
