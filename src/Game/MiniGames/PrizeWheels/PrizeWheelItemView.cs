namespace Game.MiniGames.PrizeWheels;

/// <summary>The label of a segment.</summary>
public class PrizeWheelItemView : Component
{
    public Label label = null!;

    /// <summary>Without a next spin there is no cost to reckon with, so it shows its share.</summary>
    public void SetContent(RewardItemConfig entry, int cost) =>
        label.Text = cost > 0 ? Utils.LongNumber(entry.GetPrize(cost)) : Utils.LongNumber(entry.range) + "%";
}
