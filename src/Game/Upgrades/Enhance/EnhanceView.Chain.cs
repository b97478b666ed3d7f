namespace Game.Upgrades.Enhance;

// Auto-evolve: the card that a whole chain will become stands as the base card, and the feeders choose themselves.
public partial class EnhanceView
{
    public const int AutoEnhanceMaxSacrificesCount = 1000;

    private DeckItemVO[] autoCards = [];
    private DeckItemVO[] goldenArse = [];
    private int autoEnhanceExp;

    /// <summary>The button was pressed with enough feeders; with the chain, the golden cards and the feeders.</summary>
    public event Action<DeckItemVO[], DeckItemVO[], DeckItemVO[]>? OnAutoEvolveClick;

    public bool isAutoEvolve => autoCards.Length > 0;

    private bool HasChainExperience => CalculateSacrificesExp(Feeders) >= autoEnhanceExp;

    /// <param name="chosen">The feeders; null to find them.</param>
    public void AutoEvolveCards(DeckItemVO[] chain, DeckItemVO[] bonusCards, DeckItemVO[]? chosen = null)
    {
        (autoCards, goldenArse) = (chain, bonusCards);
        autoEnhanceExp = EvolveChain.CalculateCardsEvolveExp([.. chain], out var finalCard);
        // The first card lives on in the last form.
        (finalCard.gid, finalCard.parted, finalCard.isFoil, finalCard.foilBonus) =
            (chain[0].gid, chain[0].parted, chain[0].isFoil, chain[0].foilBonus);
        BaseCard.ExpProgressHandler = bar => bar.Value = Math.Min(1, CalculateSacrificesExp(Feeders) / (float)autoEnhanceExp);
        SacrificesList.maxContent = AutoEnhanceMaxSacrificesCount;
        SetBaseCard(finalCard);

        var offered = Merge.GetHeroCards(bAll: true).FindAll(card => !chain.Contains(card));
        IEnumerable<DeckItemVO> feeders = chosen
            ?? [.. EvolveChain.FindSacrificeCards(autoEnhanceExp, offered, AutoEnhanceMaxSacrificesCount)];
        showMaxLevelTip = false;
        SacrificesList.SlotContents = [.. feeders];
        SacrificesList.UpdateSlotList();
        SacrificesList.OnItemChanged();
        showMaxLevelTip = true;
        HashSet<DeckItemVO> marked = [.. feeders];
        picker.SetPageContents(offered.ConvertAll(card => new UICardPageItemVO(card, marked.Contains(card))), 0, UICardPage.ResetRareType.Reset);
        if (!SacrificesList.HasEmpty())
            ConfirmationExtension.Tell("Advanced.Tips.6");
    }

    /// <summary>Refuses a card that is made for feeding, and says whether it did.</summary>
    private bool AutoEnhanceDragInFilter(DeckItemVO card)
    {
        if (!isAutoEvolve || !card.IsFeederCard())
            return false;
        ConfirmationExtension.Tell("error.10868");
        return true;
    }

    private void OnAutoEvolveButtonClicked()
    {
        if (HasChainExperience)
            OnAutoEvolveClick?.Invoke(autoCards, goldenArse, [.. Feeders]);
        else
            ConfirmationExtension.Tell("Advanced.Tips.2");
    }

    /// <summary>The copies that are being put together to a chain.</summary>
    private Action KeepCopies()
    {
        var table = enhanceViewController.autoEnhanceView;
        var (first, copies) = (table.baseCard.GetData(), CardsOn(table.storageLeader));
        return () =>
        {
            if (FindAgain(first) is not { } card)
                return;
            enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.Auto);
            table.SetCard(card);
            foreach (var copy in MarkAgain(copies))
                table.storageLeader.SetStorageContent(copy);
        };
    }

    /// <summary>The chain with its golden cards, and the list of all that it uses up. Without one of its cards it begins anew.</summary>
    private Action KeepChain()
    {
        var (chain, golden, feeders) = (autoCards, goldenArse, Feeders);
        bool isListed = enhanceViewController.totalListView.Object.Active;
        return () =>
        {
            DeckItemVO[] chainAgain = [.. chain[..1].Select(FindAgain).OfType<DeckItemVO>(), .. FindFree(chain[1..])];
            DeckItemVO[] goldenAgain = FindFree(golden), feedersAgain = FindFree(feeders);
            if (chainAgain.Length < chain.Length || goldenAgain.Length < golden.Length)
                return;
            enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.Base);
            AutoEvolveCards(chainAgain, goldenAgain, feedersAgain.Length == feeders.Count ? feedersAgain : null);
            if (isListed && feedersAgain.Length == feeders.Count)
                OnAutoEvolveButtonClicked();
        };
    }

    private DeckItemVO[] FindFree(IEnumerable<DeckItemVO> cards) =>
        [.. cards.Select(FindAgain).OfType<DeckItemVO>().Where(card => RefusalOf(card) == null)];

    private void LeaveAutoEvolve()
    {
        (autoCards, goldenArse, autoEnhanceExp) = ([], [], 0);
        BaseCard.ExpProgressHandler = null;
        SacrificesList.maxContent = MaxSacrificesCount;
    }
}
