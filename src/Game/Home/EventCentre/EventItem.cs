namespace Game.Home.EventCentre;

/// <summary>An event in the event centre's list: icon, name and the time left.</summary>
public sealed class EventItem : Component
{
    public Sprite light1 = null!;
    public Sprite light2 = null!;
    public Label text1 = null!;
    public Label text2 = null!;
    public OTA_Texture banner = null!;
    public ViewObject countDownObj = null!;

    /// <summary>Something can be claimed there.</summary>
    public Sprite gift = null!;

    public Action<EventItem>? onEventItemClick;

    [SetByCode] public EventItemInfo? data;

    private Color usualColor;

    /// <summary>The event that is shown beside the list.</summary>
    [SetByCode, NotCopied]
    public bool IsHighlighted
    {
        set
        {
            light1.SetActive(value);
            light2.SetActive(value);
        }
    }

    public void SetContent(EventItemInfo info)
    {
        data = info;
        RefreshEventCenterIcon();
        text1.Text = info.name;
        CancelCall(UpdateTime);
        CallLater(UpdateTime, 1, 1);
        UpdateTime();
    }

    /// <summary>Shows the icon, and asks again for one that has not come.</summary>
    public void RefreshEventCenterIcon() => banner.SetEventCenterIcon(data?.img2);

    public void UpdateTime()
    {
        // The second that has begun counts as over.
        long dc = (data?.endTime ?? 0) - Utils.getUnixTime_UTC_NOW() - 1;
        bool isCounting = dc >= 0 && data is { isAlways: false };
        countDownObj.Active = isCounting;
        if (!isCounting)
        {
            text2.Text = "";
            CancelCall(UpdateTime);
            return;
        }

        text2.Text = dc > Utils.secondsPerDay ? Utils.FormatDowncount(dc, withSeconds: true) : Utils.FormatDowncountByHour(dc);
        text2.Color = dc < Utils.secondsPerHour ? EventCenterButton.LastHour : usualColor;
    }

    protected override void Created()
    {
        usualColor = text2.Color;
        IsHighlighted = false;
        Follow(() => data is { HasGift: true }, gift.SetActive);
    }

    private void OnClick() => onEventItemClick?.Invoke(this);
}
