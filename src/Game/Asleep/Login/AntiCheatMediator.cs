namespace Game.Asleep.Login;

/// <summary>
/// Asks players above level 30 from time to time to tell pictures apart, which programs that play by themselves can't. The
/// quiz is at rest: nothing registers this mediator. To wake it, mark it with <see cref="InitViewAttribute"/>.
/// </summary>
public sealed class AntiCheatMediator : BaseMediator
{
    /// <summary>Seconds between two questions, unless the server says otherwise.</summary>
    public static int TIME = 900;

    private const int LevelWithoutQuiz = 30;
    private const float MaskFadeSeconds = 0.7f;
    private const float MaskAlpha = 0.7f;
    private const float OpeningSeconds = 0.3f;
    private const float OpeningScale = 0.6f;

    private readonly AntiCheatProxy questions = new(nameof(AntiCheatProxy));
    private GetQuestionClock? timingTask;

    public override string ViewPrefabPath => "Views/AntiCheatView";

    protected override void ViewEventHandler(string _msgName, object? _msgBody)
    {
        if (_msgName == EventVO.ANSWER && _msgBody is int place)
            questions.ReqAnswer(place);
    }

    [Hears(ApplicationFacade.LOAD_INFO_OK)]
    private void StartClock(LoadInfoVO? home)
    {
        if (timingTask != null || PlayerInfoProxy.GetPlayerInfo() is not { level: > LevelWithoutQuiz })
            return;
        timingTask = new GetQuestionClock(home is { antiCheatTime: >= 1 } ? home.antiCheatTime : TIME, GetQuestion);
        timingTask.Start();
        InitView();
    }

    private void GetQuestion()
    {
        if (!ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_ANTI_CHEAT))
            return;
        timingTask?.Start();
        // Without its pictures nobody could answer.
        if (View is AntiCheatView { HasPictures: true } && !isActive)
            questions.ReqGetQuestion();
    }

    [Hears(ApplicationConstants.ANTI_CHEAT_QUESTION)]
    private void Show(QuestionVO? question)
    {
        if (View.OrNone() is not AntiCheatView view)
            return;
        bool isOpening = question != null && !isActive;
        isActive = question != null;
        view.SetActive(isActive);
        MainContainer.ShowScreenMaskWithCounter(this, isActive, fadeInDuration: isOpening ? MaskFadeSeconds : 0, _alpha: MaskAlpha);
        if (question != null)
            view.SetContent(question);
        if (!isOpening)
            return;
        view.LocalScale = new Vector3(OpeningScale, OpeningScale, 1);
        Tween.Scale(view.Object, Vector3.One, OpeningSeconds);
    }
}
