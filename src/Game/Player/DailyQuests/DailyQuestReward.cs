namespace Game.Player.DailyQuests;

/// <summary>What claiming a certain number of quests in a day brings on top. Without a reward it shows that number.</summary>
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
