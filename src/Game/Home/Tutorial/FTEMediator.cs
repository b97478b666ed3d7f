namespace Game.Home.Tutorial;

/// <summary>
/// Shows the running step of the tutorial over all screens, and ends it when the player has done what it asks. A step names
/// what it points at ("fte_ping_..."), and the screen that has it answers with the object ("fte_pong_...").
/// </summary>
[StartupMediator(22, ApplicationFacade.MODULE_FTE)]
public sealed partial class FTEMediator : Mediator
{
    public const string NAME = "FTEMediator";

    private const string CardLockTrigger = "fte_command_card_lock";

    /// <summary>A step of the tutorial is on screen, so pop-ups and offers have to wait.</summary>
    public static bool bIsInFTEScreen;

    private static FTEStepVO? currStepData_;

    private readonly FTEContextView view;

    public FTEMediator(FTEContextView view) : base(NAME, view)
    {
        this.view = view;
        currStepData_ = null;
        view.clickHandler = FinishStep;
    }

    private static FTEProxy? Tutorial => ProxyManager.GetProxy<FTEProxy>();

    public static bool IsOnScreen(FTEStepVO step) => currStepData_ == step;

    /// <summary>The player has done what the step asks, with this object if it takes one.</summary>
    public void FinishStep(ViewObject? clicked)
    {
        string? step = currStepData_?.stepID;
        StopListening();
        view.Reset();
        Tutorial?.FinishStep(step);
    }

    [Hears(ApplicationFacade.FTE_COMMAND_MSG)]
    private void HearCommand(string message) => Tutorial?.ProcessFTEMsg(message);

    [Hears(ApplicationFacade.FTE_COMMAND_REPLAY_MSG)]
    private void HearCommandAgain(string message) => Tutorial?.ReplayFTEMsg(message);

    [Hears(ApplicationFacade.FTE_BREAK_CURRENT_STAGE)]
    private void GiveUpStage() => Tutorial?.BreakCurrentStage();

    [Hears(ApplicationFacade.FTE_ADD_HINT_MSG)]
    private void Say(string text)
    {
        view.SetGuideText(text);
        SendNotification(ApplicationFacade.FTE_HINT_MSG_SHOWED);
    }

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT)]
    private void LightButton(ViewObject button) => Light(button, click: true, border: true);

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS)]
    private void LightButtonInPlace(ViewObject button) => Light(button, click: true, border: true, changeZ: false);

    [Hears(ApplicationFacade.FTE_HIGHLIGHT_MSG_OK_BUTTON)]
    private void LightOkButton() => LightButtonInPlace(view.OKButton);

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK)]
    private void FrameThing(ViewObject thing) => Light(thing, border: true);

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK_NO_BORDER)]
    private void LightThing(ViewObject thing) => Light(thing);

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG)]
    private void LightDraggedThing(ViewObject thing) => Light(thing, border: true, drag: true);

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_FLASH)]
    private void LetFlash(ViewObject thing) => Light(thing, flash: true);

    private void Light(ViewObject thing, bool click = false, bool border = false, bool changeZ = true, bool drag = false, bool flash = false)
    {
        if (IsStepShown && thing.IsAlive())
            view.AddHighLightObject(thing, click, border, changeZ, drag, flash);
    }

    [Hears(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT)]
    private void LightHole(Vector4 hole)
    {
        if (IsStepShown)
            view.ShowHoleMask(hole.X, hole.Y, hole.Z, hole.W);
    }

    [Hears(ApplicationFacade.FTE_PONG_HINT_OBJECT_CLICK_FINISH)]
    private void WaitForClick(ViewObject button)
    {
        if (currStepData_ != null && button.IsAlive())
            ListenTo(button);
    }

    [Hears(ApplicationFacade.FTE_PONG_NO_HINT_OBJECT_CLICK)]
    private void WaitForClickWithoutHint(ViewObject button)
    {
        if (currStepData_ == null || !button.IsAlive())
            return;
        ListenTo(button);
        view.ShowComponent(false);
    }

    [Hears(ApplicationFacade.FTE_CLICK_HINT_OBJECT)]
    private void TakeClick()
    {
        if (currStepData_ != null)
            FinishStep(null);
    }

    [Hears(ApplicationFacade.FTE_FINISH_DRAGING)]
    private void TakeDrag()
    {
        if (currStepData_ is { IsDraging: true })
            FinishStep(null);
    }

    [Hears(ApplicationFacade.FTE_BEGIN_STEP)]
    private void Begin(FTEStepVO step)
    {
        StopListening();
        isWaiting = false;
        currStepData_ = step;
        bIsInFTEScreen = true;
        if (!step.independentUI)
            Show(step);
        if (!CardBrowserMediator.canToogleLockCard && step.triggerEvents is [CardLockTrigger, ..])
            Tutorial?.SkipStep(step.stepID);
    }

    private void Show(FTEStepVO step)
    {
        isWaiting = LessonsWait.IsDialogOpen;
        view.Reset();
        view.ShowComponent(!isWaiting);
        if (!isWaiting)
            view.SetLayout(step);
        BeginWatch(step);
    }

    [Hears(ApplicationFacade.FTE_END_STEP)]
    private void End()
    {
        StopListening();
        EndWatch();
        isWaiting = false;
        currStepData_ = null;
        bIsInFTEScreen = false;
        view.Reset();
        view.ShowComponent(false);
    }
}
