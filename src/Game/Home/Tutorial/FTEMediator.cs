namespace Game.Home.Tutorial;

/// <summary>
/// Shows the running step of the tutorial over all screens, and ends it when the player has done what it asks. A step names
/// what it points at ("fte_ping_..."), and the screen that has it answers with the object ("fte_pong_...").
/// </summary>
[StartupMediator(22, ApplicationFacade.MODULE_FTE)]
public partial class FTEMediator : Mediator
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

    public override IList<string> ListNotificationInterests() =>
    [
        ApplicationFacade.FTE_COMMAND_MSG, ApplicationFacade.FTE_COMMAND_REPLAY_MSG, ApplicationFacade.FTE_BREAK_CURRENT_STAGE,
        ApplicationFacade.FTE_BEGIN_STEP, ApplicationFacade.FTE_END_STEP, ApplicationFacade.FTE_ADD_HINT_MSG,
        ApplicationFacade.FTE_PONG_HINT_OBJECT, ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK,
        ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK_NO_BORDER, ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG,
        ApplicationFacade.FTE_PONG_HINT_OBJECT_FLASH, ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS,
        ApplicationFacade.FTE_HIGHLIGHT_MSG_OK_BUTTON, ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT,
        ApplicationFacade.FTE_PONG_HINT_OBJECT_CLICK_FINISH, ApplicationFacade.FTE_PONG_NO_HINT_OBJECT_CLICK,
        ApplicationFacade.FTE_CLICK_HINT_OBJECT, ApplicationFacade.FTE_FINISH_DRAGING,
    ];

    public override void HandleNotification(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.FTE_COMMAND_MSG, string message):
                Tutorial?.ProcessFTEMsg(message);
                break;
            case (ApplicationFacade.FTE_COMMAND_REPLAY_MSG, string message):
                Tutorial?.ReplayFTEMsg(message);
                break;
            case (ApplicationFacade.FTE_BREAK_CURRENT_STAGE, _):
                Tutorial?.BreakCurrentStage();
                break;
            case (ApplicationFacade.FTE_BEGIN_STEP, FTEStepVO step):
                Begin(step);
                break;
            case (ApplicationFacade.FTE_END_STEP, _):
                End();
                break;
            case (ApplicationFacade.FTE_ADD_HINT_MSG, string text):
                view.SetGuideText(text);
                SendNotification(ApplicationFacade.FTE_HINT_MSG_SHOWED);
                break;
            case (ApplicationFacade.FTE_HIGHLIGHT_MSG_OK_BUTTON, _):
                Light(view.OKButton, click: true, border: true, changeZ: false);
                break;
            case (ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, Vector4 hole) when currStepData_ != null:
                view.ShowHoleMask(hole.X, hole.Y, hole.Z, hole.W);
                break;
            case (ApplicationFacade.FTE_CLICK_HINT_OBJECT, _) when currStepData_ != null:
            case (ApplicationFacade.FTE_FINISH_DRAGING, _) when currStepData_ is { IsDraging: true }:
                FinishStep(null);
                break;
            case (_, ViewObject answer) when answer.IsAlive() && currStepData_ != null:
                TakeAnswer(notification.Name, answer);
                break;
        }
    }

    /// <summary>The player has done what the step asks, with this object if it takes one.</summary>
    public void FinishStep(ViewObject? clicked)
    {
        string? step = currStepData_?.stepID;
        StopListening();
        view.Reset();
        Tutorial?.FinishStep(step);
    }

    private void TakeAnswer(string kind, ViewObject answer)
    {
        switch (kind)
        {
            case ApplicationFacade.FTE_PONG_HINT_OBJECT:
                Light(answer, click: true, border: true);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK:
                Light(answer, border: true);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK_NO_BORDER:
                Light(answer);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG:
                Light(answer, border: true, drag: true);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_FLASH:
                Light(answer, flash: true);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS:
                Light(answer, click: true, border: true, changeZ: false);
                break;
            case ApplicationFacade.FTE_PONG_HINT_OBJECT_CLICK_FINISH:
                ListenTo(answer);
                break;
            case ApplicationFacade.FTE_PONG_NO_HINT_OBJECT_CLICK:
                ListenTo(answer);
                view.ShowComponent(false);
                break;
        }
    }

    private void Light(ViewObject thing, bool click = false, bool border = false, bool changeZ = true, bool drag = false, bool flash = false)
    {
        if (currStepData_ != null)
            view.AddHighLightObject(thing, click, border, changeZ, drag, flash);
    }

    private void Begin(FTEStepVO step)
    {
        StopListening();
        currStepData_ = step;
        bIsInFTEScreen = true;
        if (!step.independentUI)
            Show(step);
        if (!CardBrowserMediator.canToogleLockCard && step.triggerEvents is [CardLockTrigger, ..])
            Tutorial?.SkipStep(step.stepID);
    }

    private void Show(FTEStepVO step)
    {
        view.Reset();
        view.ShowComponent(true);
        view.SetLayout(step);
        BeginWatch(step);
    }

    private void End()
    {
        StopListening();
        EndWatch();
        currStepData_ = null;
        bIsInFTEScreen = false;
        view.Reset();
        view.ShowComponent(false);
    }
}
