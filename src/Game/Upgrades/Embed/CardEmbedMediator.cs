namespace Game.Upgrades.Embed;

[StartupMediator(40, ApplicationFacade.MODULE_CARD_EMBED)]
public sealed class CardEmbedMediator(CardEmbedView view) : WorkshopMediator("CardEmbedMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_EMBED;

    [Hears(ApplicationFacade.EVOLVE_EMBED_GET_DECK_OK)]
    private void LoadCards() => Fill(ShowCards);

    [Hears(ApplicationFacade.EVOLVE_EMBED_REPLY)]
    private void ShowResult(EvolveResultVO result)
    {
        if (result.newCard is not { } card)
            return;
        view.OnEmbedFinish(card);
        SendNotification(ApplicationFacade.MODULE_EMBED_RESULT, card);
        SendNotification(ApplicationFacade.MODULE_UPGRADE_CARD_ANIM, new[] { null, null, card });
    }

    [Hears(ApplicationFacade.FUSE_STONE_COMLETE)]
    private void ShowFusion() => view.OnFuseFinish();

    private void ShowCards()
    {
        if (!IsLoadedAgain)
            view.ClearContent();
        Open();
        view.SetContent();
    }
}
