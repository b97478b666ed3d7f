namespace Game.Quests.Sweeps;

[StartupView(132, ApplicationFacade.MODULE_CITY_EVENT_SWEEP_STOP)]
public sealed class CityEventSweepStopView : Component
{
    public ItemIcon item1Icon = null!;
    public ItemIcon item2Icon = null!;
    public Label item1NumLabel = null!;
    public Label item2NumLabel = null!;

    public event Action? Closed;

    public void SetContent(int item1, int count1, int item2, int count2)
    {
        item1Icon.ShowItem(item1);
        item2Icon.ShowItem(item2);
        Utils.SetLabel(item1NumLabel, count1);
        Utils.SetLabel(item2NumLabel, count2);
    }

    private void OnClickStop() => CityEventSweepProxy.Instance?.RequestInterruptSweep();

    private void OnClickClose() => Closed?.Invoke();
}
