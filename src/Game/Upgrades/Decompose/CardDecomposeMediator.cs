namespace Game.Upgrades.Decompose;

[StartupMediator(41, ApplicationFacade.MODULE_CARD_DECOMPOSE)]
public sealed class CardDecomposeMediator(CardDecomposeView view) : WorkshopMediator("CardDecomposeMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_DECOMPOSE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_CARD_DECOMPOSE_REPLY, ApplicationFacade.MODULE_CARD_DECOMPOSE_RESULT, EvolveProxy.EXTRACT_RESULT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_CARD_DECOMPOSE_REPLY, DecomposeCardsVO cards):
                Open();
                view.SetContent(cards, IsLoadedAgain);
                break;
            case (ApplicationFacade.MODULE_CARD_DECOMPOSE_RESULT, DecomposeCardResultVO result):
                new GiftVO(result.rewards ?? []) { OnFinished = () => view.OnRewardAnimationBegin(result.rewards ?? []) }.Show("sidebar.menu.decompose");
                view.OnDecompose(result);
                break;
            case (EvolveProxy.EXTRACT_RESULT, DecomposeCardResultVO result):
                view.OnExtraction(result);
                break;
        }
    }

    protected override Change LoadsAgainAfter => Change.Time | Change.Choice;

    protected override void LoadAgain() => ProxyManager.GetProxy<EvolveProxy>()?.RequestDecomposeCards();
}
