using System.Collections;

namespace Game.Quests.Sweeps;

/// <summary>A city event's sweep: choosing a plan, watching it run, and collecting.</summary>
[StartupMediator(140, ApplicationFacade.MODULE_CITY_EVENT_SWEEP)]
public sealed class CityEventSweepMediator(CityEventSweepView sweepView) : ModuleMediator("CityEventSweep", sweepView)
{
    private const int PollSeconds = 5;

    /// <summary>The seconds by which the game's own count may differ from the server's.</summary>
    private const int Drift = 10;

    private CityEventSweepEnterInfoVO enterInfo = new();
    private CityEventSweepRewardVO ownRewards = new();
    private int selectedItemId;

    /// <summary>The next enter reply is taken although the screen is open.</summary>
    private bool bForceFresh;

    private Routine? timeout;

    public enum SweepState
    {
        Ready = 0,
        Sweeping = 1,
        Completed = 2,
        WaitForAwards = 3,
    }

    private static CityEventSweepProxy? Proxy => CityEventSweepProxy.Instance;

    private SweepState sweepState => enterInfo.sweepstate;

    public override string GetModuleName() => ApplicationFacade.MODULE_CITY_EVENT_SWEEP;

    public override void OnRegister()
    {
        sweepView.Selected += plan => (selectedItemId, enterInfo.remainTime) = (plan.plan, plan.time);
        sweepView.Left += HandleSideBackKey;
    }

    // Whatever covered the screen has ended its count-down and changed the side bar.
    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        SwitchState(sweepState);
    }

    public override void OnModuleSwitchedOut() => sweepView.sweepingView.Clear();

    private static bool AlertsOf(BaseVO reply, bool bIsInMapArea)
    {
        bool isOver = reply.logicCode is ELogicCode.CITY_EVENT_END_ERROR or ELogicCode.CITY_EVENT_HIDE_ERROR;
        if (isOver)
            CityEventCityDetailsView.ShowTimeOutAlert(hideTimeOut: true, bIsInMapArea);
        return isOver;
    }

    /// <summary>Moves the reminder that comes while the game is paused.</summary>
    private static void SetLocalPushTime(int seconds)
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { } home)
            home.sec2CeSweepingEnd = seconds + (int)(Clock.RealTime - home.fixTime);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_OPEN)]
    private void Open(CityEventSweepEnterInfoVO reply)
    {
        if (isActive && !bForceFresh)
            return;
        bForceFresh = false;
        if (AlertsOf(reply, bIsInMapArea: true))
            return;

        (enterInfo, ownRewards, selectedItemId) = (reply, reply.rewards ?? new(), 1);
        sweepView.sweepEnterInfo = reply;
        if (isActive)
            SwitchState(sweepState);
        else
            Push();
    }

    private void SwitchState(SweepState state)
    {
        enterInfo.sweepstate = state;
        timeout?.Stop();
        switch (state)
        {
            case SweepState.Ready:
                sweepView.SwitchReady(selectedItemId);
                break;
            case SweepState.Sweeping:
                sweepView.SwitchSweeping(null, ownRewards);
                timeout = sweepView.StartRoutine(StartTimeout());
                break;
            case SweepState.Completed:
                SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_CLOSE);
                sweepView.SwitchSweepCompleted(ownRewards);
                break;
            default:
                return;
        }

        ToolBarPanelHelper.ShowButton("sweep_start", state == SweepState.Ready);
        ToolBarPanelHelper.ShowButton("sweep_stop", state == SweepState.Sweeping);
        ToolBarPanelHelper.ShowButton("sweep_back", state != SweepState.Sweeping);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_START_CMD)]
    private void RequestStart()
    {
        if (enterInfo.GetSweepItem(selectedItemId) is { } plan && Has(plan.item1_id, plan.item1_num) && Has(plan.item2_id, plan.item2_num))
            Proxy?.RequestStartSweep(selectedItemId);
    }

    /// <summary>Offers to buy what is missing.</summary>
    private bool Has(int item, int count)
    {
        int missing = count - (CommonProxyProvider.ItemProxy?.GetItemCount(item) ?? 0);
        if (missing > 0)
            SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(item, Math.Min(missing, BuyMultiItemView.MostCount)));
        return missing <= 0;
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_START)]
    private void OnStarted(CityEventSweepStartInfoVO reply)
    {
        if (AlertsOf(reply, bIsInMapArea: false))
            return;
        enterInfo.plan = selectedItemId;
        SwitchState(reply.sweepstate);
        SetLocalPushTime(enterInfo.remainTime);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEPING)]
    private void OnNews(CityEventSweepingInfoVO reply)
    {
        if (!isActive || sweepState != SweepState.Sweeping)
            return;
        ownRewards = reply.haveRewards ?? new();
        if (reply.sweepstate == SweepState.Completed)
        {
            SwitchState(SweepState.Completed);
            return;
        }

        if (enterInfo.remainTime < 1)
            enterInfo.remainTime = Math.Max(Drift, reply.remainTime);
        if (Math.Abs(enterInfo.remainTime - reply.remainTime) > Drift)
            enterInfo.remainTime = reply.remainTime;
        sweepView.SwitchSweeping(reply.newRewards, ownRewards);
    }

    private IEnumerator StartTimeout()
    {
        for (int seconds = 1; ; seconds++)
        {
            sweepView.UpdateSweepingTime(enterInfo.remainTime);
            yield return Wait.Seconds(1);
            enterInfo.remainTime--;
            if (seconds % PollSeconds == 0 || enterInfo.remainTime is 0 or -1)
                Proxy?.RequestSweeping();
        }
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_STOP_CMD)]
    private void AskWhetherToStop()
    {
        if (enterInfo.GetSweepItem(enterInfo.plan) is { } plan)
            SendNotification(
                ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_OPEN, new CityEventInterruptUIVo(plan, enterInfo.remainTime - 1));
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT)]
    private void OnStopped(CityEventSweepInterruptVO reply)
    {
        ownRewards = reply.rewards ?? new();
        SwitchState(SweepState.Completed);
        SetLocalPushTime(0);
    }

    /// <summary>The server knows of a sweep that this screen doesn't.</summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void CatchUp(BaseVO refusal)
    {
        if (refusal.code != ServerErrorCode.CITY_EVENT_SWEEP_HAVE_START_SWEEP)
            return;
        bForceFresh = true;
        Proxy?.RetryRequestSweepEnterInfo();
    }

    /// <summary>The shop has changed the side bar.</summary>
    [Hears(ApplicationFacade.CLOSE_BUY_MULTI_ITEM)]
    private void ReturnFromShop()
    {
        if (sweepView.Object.Shown)
            SwitchState(sweepState);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_CLOSE_CMD)]
    private void Close() => Pop();

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_BACK_CMD)]
    private void HandleSideBackKey()
    {
        switch (sweepState)
        {
            case SweepState.Ready:
                Pop();
                break;
            case SweepState.Sweeping:
                SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
                break;
            case SweepState.Completed:
                Proxy?.RequestGetSweepReward();
                break;
        }
    }
}
