namespace Game.Upgrades.Embed;

[StartupMediator(40, ApplicationFacade.MODULE_CARD_EMBED)]
public sealed class CardEmbedMediator(CardEmbedView view) : WorkshopMediator("CardEmbedMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_EMBED;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.EVOLVE_EMBED_GET_DECK_OK, ApplicationFacade.EVOLVE_EMBED_REPLY, ApplicationFacade.FUSE_STONE_COMLETE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.EVOLVE_EMBED_GET_DECK_OK, _):
                Fill(ShowCards);
                break;
            case (ApplicationFacade.EVOLVE_EMBED_REPLY, EvolveResultVO { newCard: { } card }):
                view.OnEmbedFinish(card);
                SendNotification(ApplicationFacade.MODULE_EMBED_RESULT, card);
                SendNotification(ApplicationFacade.MODULE_UPGRADE_CARD_ANIM, new[] { null, null, card });
                break;
            case (ApplicationFacade.FUSE_STONE_COMLETE, _):
                view.OnFuseFinish();
                break;
        }
    }

    private void ShowCards()
    {
        if (!IsLoadedAgain)
            view.ClearContent();
        Open();
        view.SetContent();
    }
}
