namespace Game.MiniGames.PrizeWheels;

/// <summary>The label of a segment.</summary>
public sealed class PrizeWheelItemView : Component
{
    public Label label = null!;

    public void SetContent(RewardItemConfig entry, int cost) => Utils.SetLabel(label, entry.GetPrize(cost));
}
