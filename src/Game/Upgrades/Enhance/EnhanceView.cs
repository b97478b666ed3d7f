namespace Game.Upgrades.Enhance;

/// <summary>A card gains levels by feeding on others; the screen shows what would come of it before anything is spent.</summary>
[StartupView(25, ApplicationFacade.MODULE_CARD_ENHANCE, Template = "Views/Upgrades/Enhance")]
public sealed partial class EnhanceView : WorkshopView
{
    public AutoEnhanceMain enhanceViewController = null!;
    public PictureButton EnhanceTrigger = null!;
    public Label lb_costGold = null!;

    /// <summary>The card's values after the lesson.</summary>
    public AniHeroInfo heroInfo = null!;

    public Label levelLabel = null!;

    /// <summary>What the lesson adds to the card's health.</summary>
    public JumpingNumber AdditionHP = null!;

    public JumpingNumber AdditionATK = null!;
    public JumpingNumber AdditionLV = null!;
    public Label feederCount = null!;

    /// <summary>What the card would pass on if it evolved now; "-" in its last form.</summary>
    public Label EvolveAdditionLabel = null!;

    public Label vipTip = null!;
    public MergeConfirmDialog confirmDialog = null!;

    /// <summary>The preview has reached the highest level, and no further feeder is taken.</summary>
    private bool cannotDrag;

    private bool showMaxLevelTip;

    /// <summary>The earlier choice is put back, so no warning is due about it.</summary>
    private bool isChoosingAgain;

    /// <summary>The base card. While it lies here it is missing from the cards on offer.</summary>
    [NotCopied]
    public DeckItemVO? hero { get; private set; }

    public bool IsTooDear => CalculateCost() > Gold;

    protected override IEnumerable<DeckItemVO?> Cards => [.. Merge.GetHeroCards(bAll: true), hero];

    protected override IEnumerable<DeckItemVO> Spent => CardsOn(OpenTable);

    private static MergeProxy Merge => ProxyManager.GetProxy<MergeProxy>()!;

    /// <summary>Where the player puts cards now: the copies for a chain, or the feeders.</summary>
    private StorageTable OpenTable => enhanceViewController.curView == AutoEnhanceMain.ViewStatus.Auto
        ? enhanceViewController.autoEnhanceView.storageLeader
        : SacrificesList;

    private List<DeckItemVO> Feeders => CardsOn(SacrificesList);

    public static int CalculateSacrificesExp(IEnumerable<DeckItemVO> feeders) => feeders.Sum(card => (int)GDSProxy.Instance.CalculateCardExp(card));

    /// <summary>Empties the screen. The base card doesn't return to the cards on offer, for a fresh list follows.</summary>
    public void Clear()
    {
        hero = null;
        cannotDrag = false;
        LeaveAutoEvolve();
        BaseCard.ClearSlots();
        SacrificesList.ClearSlots();
        confirmDialog.SetActive(false);
    }

    public void SetContent() => enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.None);

    public override Action KeepChoice() => enhanceViewController.curView switch
    {
        AutoEnhanceMain.ViewStatus.Auto => KeepCopies(),
        AutoEnhanceMain.ViewStatus.Base when isAutoEvolve => KeepChain(),
        AutoEnhanceMain.ViewStatus.Base when hero is { } grown => KeepFeeders(grown),
        _ => base.KeepChoice(),
    };

    public void SaveContent()
    {
        long cost = CalculateCost();
        if (hero != null && cost != 0 && cost <= Gold)
            Merge.EnhanceCard(hero.gid, SacrificesList.GetDeckItemGidList());
    }

    /// <summary>The feeder that the animation shows.</summary>
    public DeckItemVO? GetASacrifice() => SacrificesList.GetSlot(0)?.data as DeckItemVO;

    /// <summary>The enhanced card stays, ready for more feeders.</summary>
    public void OnEnhanceFinishedReply(EnhanceResultVO vo)
    {
        if (vo.newCard is { } enhanced)
        {
            bool wasChain = isAutoEvolve;
            enhanced.parted = hero?.parted ?? 0;
            hero = enhanced;
            Merge.RemoveCardByGid([enhanced.gid, .. SacrificesList.GetDeckItemGidList()]);
            LeaveAutoEvolve();
            // The result is about to say so, too.
            (cannotDrag, showMaxLevelTip) = (enhanced.level >= enhanced.maxLevel, false);
            SacrificesList.ClearSlots();
            if (wasChain)
                SetCardList();
            else
                picker.RemoveMarkedCards();
        }
    }

    public void ShowConfirmDialog() => confirmDialog.ShowConfirmDialog(_ => OnContinueEnhance(), DataStr.getString("dfte.enhance.foil"), false);

    public ViewObject? PingObjectByName(string tag) => tag == ApplicationFacade.MENU_OPTION_MERGE_CARD ? EnhanceTrigger.Object : World.FindByTag(tag);

    protected override void UpdatePrice() => ShowCost(lb_costGold, EnhanceTrigger, CalculateCost());

    private static List<DeckItemVO> CardsOn(StorageTable table) => [.. table.SlotContents?.OfType<DeckItemVO>() ?? []];

    private Action KeepFeeders(DeckItemVO grown)
    {
        (DeckItemVO[] feeders, bool isAsked) = ([.. Feeders], confirmDialog.Object.Active);
        return () =>
        {
            if (FindAgain(grown) is not { } card)
                return;
            enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.Base);
            PlaceBaseCard(card);
            isChoosingAgain = true;
            foreach (var feeder in MarkAgain(feeders))
                SacrificesList.SetStorageContent(feeder);
            isChoosingAgain = false;
            confirmDialog.SetActive(isAsked && Feeders.Count == feeders.Length);
        };
    }

    private static void ShowGain(JumpingNumber label, int gain)
    {
        label.SetColor(gain == 0 ? Color.White : WorkshopColors.Gain);
        label.HasPlusSymbol = true;
        if (gain == 0)
            label.SetInstantly("-");
        else
            label.number = gain;
    }

    private void SetCardList() => picker.SetPageContents(Merge.GetHeroCards(bAll: true), 0, UICardPage.ResetRareType.Reset);

    private long CalculateCost()
    {
        if (hero == null || hero.level >= hero.maxLevel || SacrificesList.dataCount == 0)
            return 0;
        return isAutoEvolve ? Merge.CalculateAutoEnhanceCost(autoEnhanceExp) : GDSProxy.Instance.CalcEnhanceCost(hero, Feeders);
    }

    private void OnStorageUpdate()
    {
        if (hero == null)
        {
            BaseCard.Preview(null, null, false);
            heroInfo.Preview(null, bSound: false);
        }
        else
        {
            CheckMaxLevel(ShowPreview(hero));
        }

        UpdatePrice();
        feederCount.Text = isAutoEvolve
            ? Utils.IntToString(SacrificesList.dataCount)
            : FormattableString.Invariant($"{SacrificesList.dataCount} / {SacrificesList.maxContent}");
    }

    private DeckItemVO ShowPreview(DeckItemVO card)
    {
        int vipLevel = PlayerInfoProxy.Instance?.GetVipLevel() ?? 0;
        var after = GDSProxy.Instance.CalcEnhancedPreview(card, Feeders, vipLevel);
        if (isAutoEvolve && HasChainExperience)
        {
            // A golden card pays for the last level.
            after.level = after.maxLevel;
            GDSProxy.Instance._Update_HP_ATK(after);
        }

        after.HP += (int)(after.HP * card.foilBonus * 0.01f);
        after.ATK += (int)(after.ATK * card.foilBonus * 0.01f);

        BaseCard.Preview(after, card, true);
        heroInfo.Preview(after, bSound: true);
        levelLabel.Text = FormattableString.Invariant($"{after.level}/{after.maxLevel}");
        ShowGain(AdditionHP, after.HP - card.HP);
        ShowGain(AdditionATK, after.ATK - card.ATK);
        ShowGain(AdditionLV, after.level - card.level);
        EvolveAdditionLabel.Text = card.canEvolve
            ? FormattableString.Invariant($"{(card.level < card.maxLevel ? "[FF0000]" : "")}+{CardEvolveView.PercentOf(card)}%")
            : "-";

        bool hasVip = ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP);
        vipTip.SetActive(hasVip);
        if (hasVip)
            vipTip.Text = MergeProxy.getVipEnhanceTip(vipLevel);
        return after;
    }

    private void CheckMaxLevel(DeckItemVO after)
    {
        if (after.level < after.maxLevel || (isAutoEvolve && !HasChainExperience))
        {
            (cannotDrag, showMaxLevelTip) = (false, true);
        }
        else if (showMaxLevelTip)
        {
            (cannotDrag, showMaxLevelTip) = (true, false);
            if (!isChoosingAgain)
                ShowTip("enhance.level.max");
        }
    }

    private void OnEnhanceButtonClicked()
    {
        if (isAutoEvolve)
            OnAutoEvolveButtonClicked();
        else
            OnContinueEnhance();
    }

    private void OnContinueEnhance()
    {
        confirmDialog.SetActive(false);
        Send(ApplicationFacade.MENU_OPTION_MERGE_CARD);
    }

    private void OnEvolveAdditionInfoClicked()
    {
        if (hero is { canEvolve: true })
            ConfirmationExtension.Tell("dfte.evolve.bonusdesc", Utils.IntToString(CardEvolveView.PercentOf(hero)));
    }
}
