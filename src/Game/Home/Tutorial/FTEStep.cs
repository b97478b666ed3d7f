using System.Collections;

namespace Game.Home.Tutorial;

/// <summary>A step of the tutorial as it runs.</summary>
public sealed class FTEStep(FTEProxy tutorial, FTEStepVO step)
{
    private const float ShortestDelay = 0.001f;

    public readonly FTEStepVO stepVO = step;

    /// <summary>It was entered, and doesn't start by itself again.</summary>
    public bool active;

    public bool shouldSkip;

    /// <summary>A mere waypoint: there is nothing that the player could end it with.</summary>
    public bool IsNullStep =>
        !stepVO.independentUI
        && string.IsNullOrEmpty(stepVO.hintMsg) && string.IsNullOrEmpty(stepVO.hintObject) && string.IsNullOrEmpty(stepVO.hintObjectTag)
        && string.IsNullOrEmpty(stepVO.clickfinish) && string.IsNullOrEmpty(stepVO.holemask) && stepVO.hintcurrency is not { Count: > 0 };

    public bool CanTrigger(string message) => stepVO.triggerEvents?.Contains(message) == true;

    public void EnterStep(string stageID)
    {
        tutorial.SendBiStepLog(stageID, stepVO.stepID);
        active = true;
        shouldSkip = false;
        Send(ApplicationFacade.FTE_BEGIN_STEP, stepVO);
        if (shouldSkip)
            return;

        DServerConnection.fteServerData_step = stepVO.stepServerData.Count > 0 ? stepVO.stepServerData : null;
        if (stepVO.independentUI)
            Send(ApplicationFacade.FTE_BEGIN_STEP_UI, stepVO);
        else if (stepVO.delay > ShortestDelay)
            MainContainer.instance?.StartRoutine(DelayHighEffect());
        else
            HighLightHintObject();
    }

    public void LeaveStep()
    {
        Send(ApplicationFacade.FTE_END_STEP);
        if (!string.IsNullOrEmpty(stepVO.gotoModule))
            Send(ApplicationFacade.SIDE_BAR_CLICK, stepVO.gotoModule);
        else if (stepVO.sendCommandsWhileExit is [var notification, ..] commands)
            Send(notification, commands.ElementAtOrDefault(1));
    }

    public void skipCurrentStep() => shouldSkip = true;

    /// <summary>Asks the screens for what the step points at.</summary>
    public void HighLightHintObject()
    {
        Ask(ApplicationFacade.FTE_PING_HINT_OBJECT_CLICK_FINISH, stepVO.clickfinish);
        Ask(ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT, stepVO.holemask);
        Ask(stepVO.IsDraging ? ApplicationFacade.FTE_PING_DRAG_OBJECT : ApplicationFacade.FTE_PING_HINT_OBJECT, stepVO.hintObject);
        Point(stepVO.IsDraging ? ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG : ApplicationFacade.FTE_PONG_HINT_OBJECT,
            stepVO.hintObjectTag, stepVO.tagIndex);
        Point(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK_NO_BORDER, stepVO.lightenObjectTag, stepVO.lightenTagIndex);
        foreach (string light in stepVO.hintObjectLight ?? [])
        {
            if (light.Contains('*'))
                Ask(ApplicationFacade.FTE_PING_HINT_OBJECT_NO_CLICK, light);
            else
                Point(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK, light, null);
        }
    }

    private IEnumerator DelayHighEffect()
    {
        yield return Wait.Seconds(stepVO.delay);
        // The player may have been quicker.
        if (FTEMediator.IsOnScreen(stepVO))
            HighLightHintObject();
    }

    private static void Ask(string question, string? name)
    {
        if (!string.IsNullOrEmpty(name))
            Send(question, name);
    }

    /// <summary>Objects with a tag need no screen that answers.</summary>
    private static void Point(string answer, string? tag, string? index)
    {
        if (string.IsNullOrEmpty(tag))
            return;
        var found = World.FindAllByTag(tag);
        if (string.IsNullOrEmpty(index))
            found.ForEach(thing => Send(answer, thing));
        else if (Utils.NumberOf(index) is { } place && found.ElementAtOrDefault(place) is { } one)
            Send(answer, one);
    }

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);
}
