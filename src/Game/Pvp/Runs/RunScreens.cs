namespace Game.Pvp.Runs;

/// <summary>The steps that the random and the graded arena take alike.</summary>
public static class RunScreens
{
    /// <summary>Tells the player what is missing if the fee can't be paid.</summary>
    public static bool CanPayFee(bool withGems, int gems, int item) => withGems
        ? PlayerInfoProxy.Instance?.HaveEnoughGems(gems) == true
        : ItemProxy.IsItemEnough(item, 1, showBuy: false, isEnough =>
        {
            if (!isEnough)
                ConfirmationExtension.Tell("error.10148");
        });

    public static void EditParty(DeckEditMode mode, DeckItemVO[]? cards, int[]? deck)
    {
        CommonProxyProvider.DeckProxy!.SetDeckAndCards(new GetCardsVO { cards = cards, deck = deck, unlocked = [1, 1, 1] });
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = mode });
    }

    /// <summary>Presents what a run has paid, and then leaves its screen: the picks or the arena.</summary>
    public static void ShowEnd(List<RewardBaseVO>? rewards)
    {
        // A refresh of the screen beneath would fetch the next enrolment.
        TournamentProxy.Instance?.RefreshEvent = _ => { };
        new GiftVO(rewards ?? []) { OnFinished = Leave }.Show("reward.received");
    }

    private static void Leave()
    {
        var stack = ProxyManager.GetProxy<ModuleStackProxy>();
        stack?.Close(ApplicationConstants.MODULE_RANDOM_ARENA);
        stack?.Close(ApplicationFacade.ENTER_TOURNAMENT);
    }
}
