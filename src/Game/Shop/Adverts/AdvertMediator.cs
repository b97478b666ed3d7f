namespace Game.Shop.Adverts;

/// <summary>A small window with the day's reward for adverts. Whatever the player chooses there closes it.</summary>
public abstract class AdvertMediator(string name, AdvertView view) : GameModuleMediator(name, view)
{
    private static readonly string[] Windows = [ApplicationFacade.MODULE_WATCH_AD, ApplicationFacade.MODULE_COLLECT_REWARD];

    private WatchAdInfoVO? data;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), .. Windows];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (!Windows.Contains(notification.Name) || notification.Body is not WatchAdInfoVO reply)
            return;
        if (notification.Name != GetModuleName())
        {
            // A week card has begun or ended, and the other window takes this one's place over the same screen.
            if (isActive)
                Pop(bShowNext: false);
            return;
        }

        if (!isActive)
            Push(needBottom: true);
        data = reply;
        view.SetContent(reply);
    }

    public override void handleAction(string actionName, object? body = null, object? sender = null)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        MainContainer.ShowScreenMask(false);
        Pop();
        if (data?.watchAdInfo is { } counters)
            Do(actionName, counters);
    }

    protected override void LoadAgain() => SendNotification(ApplicationFacade.MODULE_WATCH_AD_EVENT);

    protected abstract void Do(string action, WatchAdInfo counters);
}
