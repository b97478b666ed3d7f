namespace Game.Upgrades.Enhance;

// Auto-evolve: the card that a whole chain will become stands as the base card, and the feeders choose themselves.
public partial class EnhanceView
{
    private const int AutoEnhanceMaxSacrificesCount = 1000;

    private DeckItemVO[] autoCards = [];
    private DeckItemVO[] goldenArse = [];
    private int autoEnhanceExp;

    /// <summary>The button was pressed with enough feeders; with the chain, the golden cards and the feeders.</summary>
    public event Action<DeckItemVO[], DeckItemVO[], DeckItemVO[]>? OnAutoEvolveClick;

    public bool isAutoEvolve => autoCards.Length > 0;

    private bool HasChainExperience => CalculateSacrificesExp(Feeders) >= autoEnhanceExp;

    public void AutoEvolveCards(DeckItemVO[] chain, DeckItemVO[] bonusCards)
    {
        (autoCards, goldenArse) = (chain, bonusCards);
        autoEnhanceExp = EvolveChain.CalculateCardsEvolveExp([.. chain], out DeckItemVO finalCard);
        // The first card lives on in the last form.
        (finalCard.gid, finalCard.parted, finalCard.isFoil, finalCard.foilBonus) = (chain[0].gid, chain[0].parted, chain[0].isFoil, chain[0].foilBonus);
        BaseCard.ExpProgressHandler = bar => bar.Value = Math.Min(1, CalculateSacrificesExp(Feeders) / (float)autoEnhanceExp);
        SacrificesList.maxContent = AutoEnhanceMaxSacrificesCount;
        SetBaseCard(finalCard);

        List<DeckItemVO> offered = Merge.GetHeroCards(bAll: true).FindAll(card => !chain.Contains(card));
        List<DeckItemVO> feeders = EvolveChain.FindSacrificeCards(autoEnhanceExp, offered, AutoEnhanceMaxSacrificesCount);
        showMaxLevelTip = false;
        SacrificesList.SlotContents = [.. feeders];
        SacrificesList.UpdateSlotList();
        SacrificesList.OnItemChanged();
        showMaxLevelTip = true;
        HashSet<DeckItemVO> chosen = [.. feeders];
        picker.SetPageContents(offered.ConvertAll(card => new UICardPageItemVO(card, chosen.Contains(card))), 0, UICardPage.ResetRareType.Reset);
        if (!SacrificesList.HasEmpty())
            ConfirmationExtension.Tell("Advanced.Tips.6");
    }

    /// <summary>Refuses a card that is made for feeding, and tells whether it did.</summary>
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

    private void LeaveAutoEvolve()
    {
        (autoCards, goldenArse, autoEnhanceExp) = ([], [], 0);
        BaseCard.ExpProgressHandler = null;
        SacrificesList.maxContent = MaxSacrificesCount;
    }
}
