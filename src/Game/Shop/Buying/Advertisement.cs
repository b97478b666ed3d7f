namespace Game.Shop.Buying;

/// <summary>The badge of a discount: how much less, the old price, and the time left.</summary>
public sealed class Advertisement : Component
{
    private static readonly Color PlentyOfTime = Color.Parse("#00FFFF");
    private static readonly Color LittleTime = Color.Parse("#FFFF00");

    public DownCounting countDown = null!;
    public Label timeLeft = null!;
    public Label priceBefore = null!;
    public Label percentage = null!;

    private ItemVO? offered;

    /// <summary>The discount has ended. Those who heard it have to subscribe anew.</summary>
    public event Action? TimeUpEvent;

    public void ShowAD(bool isShown) => SetActive(isShown);

    /// <summary>Shows the badge exactly when the item is at a discount.</summary>
    public void ShowAD(ItemVO item, int count)
    {
        offered = item;
        ShowAD(item.AtDiscount);
        if (!item.AtDiscount)
            return;

        countDown.timeSecs = item.GetDiscountDown();
        ShowTime();
        priceBefore.Text = Utils.IntToString((long)count * item.GetPriceNormal());
        percentage.Text = $"-{Utils.IntToString((int)(item.discount * 100f / item.GetPriceNormal()))}%";
    }

    protected override void Created() => countDown.updateHandler += (_, _) => UpdateTime();

    private void UpdateTime()
    {
        ShowTime();
        if (countDown.timeSecs > 0)
            return;

        // The count-down rounds down and may end a moment before the discount; the listeners would read the old price then.
        if (offered is { AtDiscount: true })
        {
            countDown.timeSecs = offered.GetDiscountDown();
            return;
        }

        ShowAD(false);
        var timeUp = TimeUpEvent;
        TimeUpEvent = null;
        timeUp?.Invoke();
    }

    private void ShowTime()
    {
        timeLeft.Text = countDown.GetFormatTimerWithDay();
        timeLeft.Color = countDown.timeSecs >= Utils.secondsPerHour ? PlentyOfTime : LittleTime;
    }
}
