using System.Collections;

namespace Game.Events.Surveys;

/// <summary>The survey: a sheet that grows and shrinks with each question.</summary>
[StartupView(140, ApplicationFacade.MODULE_QUESTION, Template = "Views/Events/Questionnaire")]
public sealed class QuestionnaireView : Component
{
    private const float LayoutSeconds = 0.25f;
    private const float ClosingSeconds = 0.8f;
    private const float SheetWidth = 650;
    private const float RowHeight = 76;

    public TweenScale openTween = null!;
    public ViewObject sheet = null!;
    public ViewObject heading = null!;
    public Label title = null!;
    public PictureButton commitButton = null!;
    public Label commitLabel = null!;
    public ChooseBoxItem[] arr_chooseBox = [];
    public TextField input = null!;

    /// <summary>Flies off whenever it appears.</summary>
    public ViewObject gemFly = null!;

    public Label gemCount = null!;

    private Questionnaire.QuestionVO? curQuestion;
    private QuestionnaireEntity? curChooseQuestion;

    public event Action<SubmitSurveyVO>? OnCommitEvent;

    public event Action? Closed;

    /// <summary>The questions by their numbers.</summary>
    public enum QUESTION_MODE { NULL, QUESTION_ONE, QUESTION_TWO, INPUT_ADVERTISEMENT, INPUT_OTHER, COMMIT }

    public void SetQuestion(int number)
    {
        gemFly.Active = false;
        openTween.ResetToStart();
        openTween.PlayForward();
        Show(Questionnaire.Find(Math.Max(number, 1)));
    }

    protected override void Created() => Array.ForEach(arr_chooseBox, row => row.OnStateChangeEvent += Choose);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(OnBack));

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private void Show(Questionnaire.QuestionVO? question)
    {
        curQuestion = question;
        if (question == null)
        {
            openTween.PlayBackward();
            StartRoutine(Close());
            return;
        }

        var mode = (QUESTION_MODE)question.qid;
        (float height, float titleY) = mode switch
        {
            QUESTION_MODE.QUESTION_TWO => (550, 220),
            QUESTION_MODE.COMMIT => (200, 50),
            _ => (350, 130),
        };
        Tween.Scale(sheet, new Vector3(SheetWidth, height, 1), LayoutSeconds);
        Tween.Move(heading, heading.LocalPosition with { Y = titleY }, LayoutSeconds);
        Tween.Move(commitButton.Object, commitButton.LocalPosition with { Y = -titleY }, LayoutSeconds);

        input.Clear();
        input.SetActive(mode is QUESTION_MODE.INPUT_ADVERTISEMENT or QUESTION_MODE.INPUT_OTHER);
        title.Text = DataStr.getString(question.titleContent);
        commitLabel.Text = DataStr.getString(LocalizationKey.QUESTIONNAIRE_RECEIVE) + "  " + Utils.IntToString(question.rewardCount);
        Choose(null);
    }

    private void Choose(QuestionnaireEntity? answer)
    {
        curChooseQuestion = answer;
        var answers = curQuestion?.questions ?? [];
        foreach ((int index, var row) in arr_chooseBox.Index())
        {
            var shown = answers.ElementAtOrDefault(index);
            row.SetContent(shown, isChosen: shown == answer);
            row.LocalPosition = row.LocalPosition with { Y = ((answers.Length - 1) / 2f - index) * RowHeight };
        }

        commitButton.isEnabled = answers.Length == 0 || answer != null;
    }

    /// <summary>The sheet shrinks at once; the gems take a little longer to arrive.</summary>
    private IEnumerator Close()
    {
        yield return Wait.Seconds(ClosingSeconds);
        Closed?.Invoke();
    }

    /// <summary>Only answers lead out of the survey.</summary>
    private void OnBack() => MainContainer.JNativeQuitGame();

    private void OnCommitClick()
    {
        if (curQuestion is not { } question)
            return;

        OnCommitEvent?.Invoke(new SubmitSurveyVO(question.qid, curChooseQuestion?.id ?? 1, input.Text));
        gemFly.Active = false;
        gemCount.Text = Utils.IntToString(question.rewardCount);
        gemFly.Active = true;
        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_RECEIVE);
        Show(Questionnaire.Find(curChooseQuestion?.redirect ?? 0));
    }
}
