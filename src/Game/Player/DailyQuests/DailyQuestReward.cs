namespace Game.Player.DailyQuests;

/// <summary>What one step in the day's claimed quests brings on top. A step that brings nothing shows its number.</summary>
public sealed class DailyQuestReward : Component
{
    public Label stepLabel = null!;
    public CommonReward cell = null!;
    public ViewObject nextArrow = null!;
    public ViewObject doneMark = null!;

    public void SetContent(QuestRewardNewVO? reward, int steps, int step, bool isDone)
    {
        stepLabel.Text = Utils.IntToString(step + 1);
        stepLabel.SetActive(reward == null);
        cell.SetActive(reward != null);
        cell.SetContent(reward);
        nextArrow.Active = step < steps - 1;
        doneMark.Active = isDone;
    }
}
