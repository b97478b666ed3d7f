namespace Game.Home.HomeScreen;

/// <summary>One event on the home screen: its picture, its name and the time left. It hides itself when that is over.</summary>
public sealed class HomeEventInfo : Component
{
    /// <summary>Adverts to watch for rewards.</summary>
    public const int WatchAdType = 20;

    public OTA_Texture ota_icon = null!;
    public ViewObject activityInfo = null!;
    public Label activityNameLabel = null!;
    public Label caption = null!;
    public ViewObject countInfo = null!;
    public Label countLabel = null!;
    public ViewObject ringEffect = null!;
    public CountDown countDown = null!;

    public Action<HomeEventInfo, HomePanelVO.EventInfoVO>? OnTimeUpEvent;

    [SetByCode] public HomePanelVO.EventInfoVO? eventInfo;

    /// <summary>The second at which the event is over; adverts have none.</summary>
    private int end;

    /// <summary>The icon was touched; the event's data is its entry.</summary>
    public event EventHandler<SimpleEventArgs>? Click;

    public static int GetDelayEventId(int id) => id + DelayEventId.HOME_EVENT_ID;

    public void SetEventItem(HomePanelVO.EventInfoVO? entry, LoadInfoVO? vo)
    {
        Reset();
        eventInfo = entry;
        if (entry == null)
            return;
        SetOtaIcon(entry.eventType);
        end = entry is { eventType: WatchAdType, countDown: <= 0 } ? int.MaxValue : DelayEventSystem.GetCurrentTime(entry.countDown);
        FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(GetDelayEventId(entry.eventType), entry.countDown, TimeUpIfItIs);
        SetTimeCountDown(entry.countDown);
        caption.Text = entry.eventType == WatchAdType ? "" : DataStr.getString("home.event." + Utils.IntToString(entry.eventType));
        SetActivityInfo(entry);
        SetCountInfo(entry, vo);
    }

    public void Reset()
    {
        ringEffect.Active = false;
        activityInfo.Active = false;
        countInfo.Active = false;
    }

    public void SetOtaIcon(int eventType) => ota_icon.SetMiscRes(
        FormattableString.Invariant($"{HomeEventConfig.eventPrefix}{eventType}"), needActive: true);

    public void SetTimeCountDown(int seconds)
    {
        countDown.SetActive(seconds >= 1);
        countDown.CountDownSecond = seconds;
    }

    /// <summary>Only adverts have a plate for their name.</summary>
    public void SetActivityInfo(HomePanelVO.EventInfoVO entry)
    {
        if (entry.eventType != WatchAdType)
            return;
        activityInfo.Active = true;
        activityNameLabel.Text = DataStr.getString("ads_watch");
    }

    public void SetCountInfo(HomePanelVO.EventInfoVO entry, LoadInfoVO? vo)
    {
        if (entry.eventType != WatchAdType)
            return;
        if (vo?.watchAdInfo is not { IsActive: true } adverts)
        {
            TimeUp();
            return;
        }

        ringEffect.Active = adverts.IsHaveWeekCard;
        countInfo.Active = !adverts.IsHaveWeekCard;
        countLabel.Text = Utils.IntToString(adverts.leftCount);
    }

    public void TimeUp()
    {
        if (!this.IsAlive())
            return;
        SetActive(false);
        if (eventInfo != null)
            OnTimeUpEvent?.Invoke(this, eventInfo);
    }

    // An icon may still hear of the event that it showed before.
    private void TimeUpIfItIs()
    {
        if (DelayEventSystem.GetCurrentTime() >= end)
            TimeUp();
    }

    private void OnClick() => Click?.Invoke(this, new SimpleEventArgs(eventInfo));
}
