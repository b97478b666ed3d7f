namespace Game.Quests.Sweeps;

public sealed class CityEventSweepItem : PlanRow
{
    private Action<int>? selectedAction;

    public int id { get; private set; }

    /// <param name="selected">Gets the plan's id at a tap.</param>
    public void InitUiWithData(CityEventSweepItemVO plan, Action<int> selected)
    {
        (id, selectedAction) = (plan.plan, selected);
        Show(plan.time, (plan.item1_id, plan.item1_num), (plan.item2_id, plan.item2_num));
    }

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        selectedAction?.Invoke(id);
    }
}
