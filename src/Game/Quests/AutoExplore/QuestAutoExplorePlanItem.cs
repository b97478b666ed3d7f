namespace Game.Quests.AutoExplore;

public sealed class QuestAutoExplorePlanItem : PlanRow
{
    [SetByCode] public Action? OnPlanClick;

    public void SetContent(ExplorePlanVO plan, int staminaPotion, int manaPotion) =>
        Show(plan.duration, (staminaPotion, plan.NeedsAP), (manaPotion, plan.maxBP));

    private void OnClick() => OnPlanClick?.Invoke();
}
