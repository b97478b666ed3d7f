namespace Game.Cards.Reveals;

/// <summary>Equipment or an item that the player has just got.</summary>
public sealed class NewReward : Component
{
    public CommonReward cell = null!;
    public Label nameLabel = null!;

    public void SetContent(QuestRewardNewVO reward)
    {
        if ((reward.equip ?? reward.extra) is not { } thing)
            return;

        reward.SetCount(Math.Max(reward.count, thing.count));
        cell.SetContentCustomly(reward, showNumber: reward.count > 1);
        nameLabel.Text = thing.fix_name ?? "";
    }
}
