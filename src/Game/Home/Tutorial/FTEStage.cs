using System.Collections;

namespace Game.Home.Tutorial;

/// <summary>A stage of the tutorial as it runs: at most one of its steps at a time.</summary>
public sealed class FTEStage
{
    private const string AutoTrigger = "fte_auto_trigger";

    /// <summary>The same a frame later.</summary>
    private const string AutoTriggerNextFrame = "fte_auto_trigger_nf";

    public readonly FTEStageVO stageVO;
    public readonly List<FTEStep> steps;

    /// <summary>Not complete, so it may begin and go on.</summary>
    public bool active;

    /// <summary>It runs.</summary>
    public bool entered;

    public int currStep;

    /// <summary>The player knows the stage and sees it again; the server needn't hear of it.</summary>
    public bool localReplay;

    private readonly FTEProxy tutorial;

    public FTEStage(FTEProxy tutorial, FTEStageVO stage)
    {
        this.tutorial = tutorial;
        stageVO = stage;
        steps = [.. (stage.steps ?? []).Select(step => new FTEStep(tutorial, step))];
    }

    private FTEStep? Current => steps.ElementAtOrDefault(currStep);

    /// <summary>Takes in what the player's record says about the stage.</summary>
    public void updateActive(bool complete)
    {
        if (!active && !complete && Current is { active: false } first && IsAutomatic(first))
        {
            if (currStep == 0)
                EnterStage();
            BeginByItself(first);
        }

        active = !complete;
    }

    public void ProcessFTEMsg(string message)
    {
        if (!active || Current is not { active: false } step || !step.CanTrigger(message))
            return;
        if (currStep == 0)
        {
            if (FTEProxy.IsInFTEStage() || (stageVO.afterStage is { } before && !FTEProxy.IsStageComplete(before)))
                return;
            EnterStage();
        }

        EnterStepDealNullStep(currStep);
    }

    public void ReplayFTEMsg(string message)
    {
        if (Current?.CanTrigger(message) != true)
            return;
        localReplay = true;
        active = true;
        if (currStep == 0)
            EnterStage();
        EnterStepDealNullStep(currStep);
    }

    public void FinishStep(string? stepID)
    {
        if (!entered || Current is not { active: true } step || step.stepVO.stepID != stepID)
            return;

        step.LeaveStep();
        if (localReplay)
            step.stepVO.firstClickFinish = true;
        if (!string.IsNullOrEmpty(step.stepVO.stepStartNoticeEvent))
            ApplicationFacade.Instance.SendNotification(step.stepVO.stepStartNoticeEvent);
        // What follows from the step may have ended the stage.
        if (!entered)
            return;

        currStep++;
        if (Current is not { } next)
            Finish(stageVO.gotoModuleWhenFinished);
        else if (IsAutomatic(next))
            BeginByItself(next);
    }

    public void SkipStep(string? stepID)
    {
        if (!entered || Current is not { active: true } step || step.stepVO.stepID != stepID)
            return;
        step.skipCurrentStep();
        FinishStep(stepID);
    }

    /// <summary>The player has had enough of it. It still leads away, but only from screens that show made-up answers.</summary>
    public void Skip()
    {
        if (!entered)
            return;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_END_STEP);
        Finish(stageVO.stageServerData.Count > 0 ? stageVO.gotoModuleWhenFinished : null);
    }

    public void AskAgain()
    {
        if (Current is { active: true } step)
            step.HighLightHintObject();
    }

    public void EnterStage()
    {
        entered = true;
        FTEProxy.curStageID = stageVO.stageID ?? "";
        if (stageVO.stageServerData.Count > 0)
        {
            DServerConnection.fteServerData = stageVO.stageServerData;
            DServerConnection.enableFTEServer = true;
        }

        LoadingScene.CloseDeepLinkPopup();
    }

    /// <summary>However a stage ends, requests go to the server again.</summary>
    public void LeaveStage()
    {
        entered = false;
        currStep = 0;
        FTEProxy.curStageID = "";
        DServerConnection.enableFTEServer = false;
        DServerConnection.fteServerData = null;
        DServerConnection.fteServerData_step = null;
    }

    /// <summary>Lets the stage begin anew when its first step is due.</summary>
    public void Rewind()
    {
        active = true;
        currStep = 0;
        foreach (var step in steps)
            step.active = false;
    }

    /// <summary>Enters a step. One that has nothing to show is over at once.</summary>
    public void EnterStepDealNullStep(int index)
    {
        var step = steps[index];
        step.EnterStep(stageVO.stageID ?? "");
        if (step.IsNullStep)
            FinishStep(step.stepVO.stepID);
    }

    public IEnumerator EnterStepDealNullStepNF(int index)
    {
        yield return null;
        // The stage may have ended meanwhile.
        if (entered && currStep == index)
            EnterStepDealNullStep(index);
    }

    /// <summary>Its next step starts with this message or by itself.</summary>
    public bool GoesOnWith(string message) => Current is { active: false } next && (IsAutomatic(next) || next.CanTrigger(message));

    public string GetCurrentStepID() => Current?.stepVO.stepID ?? "";

    private static bool IsAutomatic(FTEStep step) => step.CanTrigger(AutoTrigger) || step.CanTrigger(AutoTriggerNextFrame);

    private void BeginByItself(FTEStep step)
    {
        if (step.CanTrigger(AutoTrigger))
            EnterStepDealNullStep(currStep);
        else
            MainContainer.instance?.StartRoutine(EnterStepDealNullStepNF(currStep));
    }

    private void Finish(string? module)
    {
        LeaveStage();
        if (!stageVO.save)
        {
            if (!string.IsNullOrEmpty(module))
                ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
        }
        else if (!localReplay)
        {
            tutorial.SendCompleteStage(stageVO.stageID ?? "", module);
        }
        else
        {
            active = false;
            localReplay = false;
            FTEProxy.FollowDeepLinkLater(0.1f);
        }
    }
}
