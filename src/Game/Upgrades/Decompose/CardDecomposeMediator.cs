namespace Game.Upgrades.Decompose;

[StartupMediator(41, ApplicationFacade.MODULE_CARD_DECOMPOSE)]
public sealed class CardDecomposeMediator(CardDecomposeView view) : WorkshopMediator("CardDecomposeMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_DECOMPOSE;

    protected override Change LoadsAgainAfter => Change.Time | Change.Choice;

    protected override void LoadAgain() => ProxyManager.GetProxy<EvolveProxy>()?.RequestDecomposeCards();

    [Hears(ApplicationFacade.MODULE_CARD_DECOMPOSE_REPLY)]
    private void ShowCards(DecomposeCardsVO cards)
    {
        Open();
        view.SetContent(cards, IsLoadedAgain);
    }

    [Hears(ApplicationFacade.MODULE_CARD_DECOMPOSE_RESULT)]
    private void ShowGain(DecomposeCardResultVO result)
    {
        new GiftVO(result.rewards ?? []) { OnFinished = () => view.OnRewardAnimationBegin(result.rewards ?? []) }.Show("sidebar.menu.decompose");
        view.OnDecompose(result);
    }

    [Hears(ApplicationFacade.MODULE_CARD_EXTRACT_RESULT)]
    private void ShowExtraction(DecomposeCardResultVO result)
    {
        view.OnExtraction(result);
        // The copies lie among the cards on offer.
        Miss(Change.Choice);
    }
}
