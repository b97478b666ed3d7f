namespace Game.Vip.Previews;

/// <summary>Opens the list of what an event or an offer can give.</summary>
[StartupMediator(163)]
public class RewardPreviewMediator : DynamicModuleMediator<RewardPreviewView>
{
    public const string MODULE = "module_reward_preview";

    /// <summary>With an <see cref="EventBaseVO"/>, or type and id as a text: "1002_1".</summary>
    public const string GET = "reward_preview_get";

    public const string SHOW = "reward_preview_show";

    private readonly RewardPreviewProxy proxy = new();

    protected override string ViewPrefabPath => "Prefabs/RewardPreview";

    public override string GetModuleName() => MODULE;

    public override void OnRegister() => ApplicationFacade.Instance.RegisterProxy(proxy);

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), GET, SHOW];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (GET, EventBaseVO wanted):
                proxy.GetRewardPreview(wanted.eventType, wanted.eventId);
                break;
            case (GET, var key):
                proxy.GetRewardPreview(key?.ToString());
                break;
            case (SHOW, PreviewBaseVO preview):
                Push(needBottom: true, force: false);
                View?.ShowView();
                View?.SetContent(preview);
                break;
        }
    }

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        if (msgName != ApplicationConstants.CLOSE)
            return;
        SafePop();
        ReleaseView();
    }
}
