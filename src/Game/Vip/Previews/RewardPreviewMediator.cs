namespace Game.Vip.Previews;

/// <summary>Opens the list of what an event or an offer can give.</summary>
[StartupMediator(163)]
public sealed class RewardPreviewMediator : DynamicModuleMediator<RewardPreviewView>
{
    private readonly RewardPreviewProxy proxy = new();

    protected override string ViewPrefabPath => "Prefabs/RewardPreview";

    public override string GetModuleName() => ApplicationConstants.MODULE_REWARD_PREVIEW;

    public override void OnRegister() => ApplicationFacade.Instance.RegisterProxy(proxy);

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        if (msgName != ApplicationConstants.CLOSE)
            return;
        SafePop();
        ReleaseView();
    }

    /// <param name="wanted">An <see cref="EventBaseVO"/>, or type and id as a text: "1002_1".</param>
    [Hears(ApplicationConstants.REWARD_PREVIEW_GET)]
    private void Load(object? wanted)
    {
        if (wanted is EventBaseVO offer)
            proxy.GetRewardPreview(offer.eventType, offer.eventId);
        else
            proxy.GetRewardPreview(wanted?.ToString());
    }

    [Hears(ApplicationConstants.REWARD_PREVIEW_SHOW)]
    private void Open(PreviewBaseVO preview)
    {
        Push(needBottom: true, force: false);
        View?.ShowView();
        View?.SetContent(preview);
    }
}
