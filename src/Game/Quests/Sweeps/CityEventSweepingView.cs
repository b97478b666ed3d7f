namespace Game.Quests.Sweeps;

/// <summary>The latest gains of a running sweep, the oldest first.</summary>
public sealed class CityEventSweepingView : Component
{
    // As many as are shown, from the top.
    public List<Label> texts = [];
    public List<ItemIcon> icons = [];

    private readonly List<(CityEventSweepRewardItem.RewardType Type, int Count)> sweepingRewards = [];

    public void Add(CityEventSweepRewardVO gains, int scoreId)
    {
        sweepingRewards.AddRange(gains.Split());
        sweepingRewards.RemoveRange(0, Math.Max(0, sweepingRewards.Count - texts.Count));
        foreach ((int index, (var type, int count)) in sweepingRewards.Index())
        {
            string name = CityEventSweepRewardItem.NameOf(type);
            texts[index].Text = $"{DataStr.getString("pve.result.rewardItem")} {(name + " " + Utils.IntToString(count)).TrimStart()}";
            if (type == CityEventSweepRewardItem.RewardType.Score)
                icons[index].ShowItem(scoreId);
            else
                icons[index].Clear();
        }
    }

    public void Clear()
    {
        sweepingRewards.Clear();
        texts.ForEach(text => text.Text = "");
        icons.ForEach(icon => icon.Clear());
    }
}
