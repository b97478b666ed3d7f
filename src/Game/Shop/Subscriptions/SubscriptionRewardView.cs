using System.Globalization;

namespace Game.Shop.Subscriptions;

/// <summary>The days of a subscription chest side by side, seven at a time.</summary>
[StartupView(88, ApplicationFacade.MODULE_SUBSCRIPTION_REWARD, KeepsDepth = true)]
public sealed class SubscriptionRewardView : Component
{
    private const int Visible = 7;
    private const float FirstDelay = 0.7f;

    /// <summary>Today's reward waits until the missed days have darkened.</summary>
    private const float DelayAfterMiss = 2.5f;

    public Label title = null!;
    public Label description = null!;
    public SubscriptionRewardItem itemPrefab = null!;
    public ScrollPanel panel = null!;
    public Grid grid = null!;

    [SetByCode] public Action? closeCallback;

    /// <summary>By how many cells the row moves to the right: a short one into the middle, a long one until today is the third.</summary>
    /// <param name="today">From 0.</param>
    public static float ShiftOf(int days, int today)
    {
        if (days <= Visible)
            return (Visible - days) * 0.5f;
        return today < 2 ? 0 : 2 - (days - 1 - today > 3 ? today : days - 5);
    }

    public void SetContent(SubscriptionRewardVO chest)
    {
        var days = chest.rewards ?? [];
        title.Text = Names.OfItem(chest.itemId);
        description.Text = DataStr.getString("mysteryBox.tip.daysLeft", chest.daysLeft);
        grid.Object.DestroyChildren();
        bool hasMissed = false;
        foreach ((int index, var day) in days.Index())
        {
            var cell = itemPrefab.Copy(grid.Object);
            cell.Object.Name = index.ToString("D4", CultureInfo.InvariantCulture);
            cell.SetContent(day, hasMissed && day.status == SubscriptionRewardItemStatus.FirstGet ? DelayAfterMiss : FirstDelay);
            hasMissed |= day.status == SubscriptionRewardItemStatus.FirstMiss;
        }

        grid.Reposition();
        panel.enableDrag = days.Count > Visible;
        panel.ResetPosition();
        panel.MoveRelative(new Vector2(grid.CellWidth * ShiftOf(days.Count, (days.Find(day => day.isToday)?.day ?? 1) - 1), 0));
    }

    private void OnClose() => closeCallback?.Invoke();
}
