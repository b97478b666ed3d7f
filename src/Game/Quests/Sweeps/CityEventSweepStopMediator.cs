using System.Collections;

namespace Game.Quests.Sweeps;

/// <summary>Asks before a sweep is stopped, and shows what comes back of its price.</summary>
[StartupMediator(141, ApplicationFacade.MODULE_CITY_EVENT_SWEEP_STOP)]
public sealed class CityEventSweepStopMediator(CityEventSweepStopView mView) : ModuleMediator("cityeventsweepstopmediator", mView)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CITY_EVENT_SWEEP_STOP;

    public override void OnRegister() => mView.Closed += Close;

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_OPEN)]
    private void Open(CityEventInterruptUIVo sweep)
    {
        if (isActive)
            return;
        Push(needBottom: true);
        mView.StartRoutine(SetViewAsync(sweep));
    }

    private IEnumerator SetViewAsync(CityEventInterruptUIVo sweep)
    {
        var plan = sweep.Plan;
        long end = Utils.getUnixTime_UTC_NOW() + Math.Max(0, sweep.RemainTime);
        while ((int)(end - Utils.getUnixTime_UTC_NOW()) is >= 0 and int left)
        {
            mView.SetContent(plan.item1_id, sweep.RefundOf(plan.item1_num, left), plan.item2_id, sweep.RefundOf(plan.item2_num, left));
            yield return Wait.Seconds(1);
        }

        Close();
    }

    [Hears(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_CLOSE)]
    private void Close()
    {
        if (isActive)
            Pop(bShowNext: false);
    }
}
