namespace Game.Upgrades.Decompose;

/// <summary>
/// A card is decomposed into stones and shards, or an evolved one split into first forms. Of the two buttons, the one whose
/// panel is hidden is the tab that shows it.
/// </summary>
[StartupView(9, ApplicationFacade.MODULE_CARD_DECOMPOSE, Template = "Views/Upgrades/Decompose")]
public sealed partial class CardDecomposeView : SingleCardWorkshopView
{
    private const int SummonStone = 4;
    private const int CardShard = 10064;
    private const float TintSeconds = 0.3f;

    public Label heading = null!;

    /// <summary>The glow behind the slot, whose colour shows the tab.</summary>
    public OTA_Texture otaBg = null!;

    public Label objTipInfo = null!;
    public OTA_Texture otaDecomposeIcon = null!;
    public PictureButton buttonDecompose = null!;
    public PictureButton buttonExtract = null!;
    public ViewObject objDecomposeInfo = null!;
    public ItemIcon[] stoneIcons = [];
    public ItemIcon shardIcon = null!;
    public Label labelDecomposeCount = null!;
    public Label labelDecomposeCardChipCount = null!;
    public ViewObject objExtractInfo = null!;
    public ItemIcon otaCradIcon = null!;
    public Label labCradCount = null!;
    public Label labGoldCostCount = null!;

    /// <summary>The summon stones that the player has.</summary>
    public Label labelItemCount = null!;

    private ViewType curType;

    public enum ViewType
    {
        Decompose = 0,
        Extract = 1,
    }

    protected override IEnumerable<DeckItemVO> Spent => curCard == null ? [] : [curCard];

    private static EvolveProxy Evolve => ProxyManager.GetProxy<EvolveProxy>()!;

    private GDS_Decompose_New? Yield => curCard == null ? null : Evolve.GetCardDecomposeByCardId(curCard.id);

    /// <summary>0 for a card that can't be extracted.</summary>
    private int ExtractionPrice => (GetConfig(GDSProxy.Instance.gdsVO?.extraction), curCard?.evolveLevel) switch
    {
        ({ } row, 2) => row.evolve_gold2,
        ({ } row, 3) => row.evolve_gold3,
        ({ } row, 4) => row.evolve_gold4,
        _ => 0,
    };

    /// <param name="vo">The server's answer.</param>
    /// <param name="isLoadedAgain">Whether the open screen is filled anew: the card in the slot then stays there, unless it is gone or
    /// locked.</param>
    public void SetContent(DecomposeCardsVO vo, bool isLoadedAgain)
    {
        var kept = isLoadedAgain ? vo.cards?.Find(card => card.gid == curCard?.gid && !card.IsLocked) : null;
        curType = isLoadedAgain ? curType : ViewType.Decompose;
        extractionEnd = EndOf(vo.extractCountDown);
        SetTimes(vo.sacrifice);
        rewardAnimation.Active = false;
        otaBg.SetMiscRes("bg_decomposition", poolID: AssetPoolId.GVG_OTHERS);
        otaDecomposeIcon.SetMiscRes("achie_icon_2001");
        Array.ForEach(stoneIcons, icon => icon.ShowItem(SummonStone));
        shardIcon.ShowItem(CardShard);
        areStonesComing = false;
        SetCard(kept);
        picker.SetPageContents([.. vo.cards?.Where(card => card != kept) ?? []], 0, UICardPage.ResetRareType.Reset);
    }

    public void OnDecompose(DecomposeCardResultVO result)
    {
        areStonesComing = StonesIn(result.rewards) > 0;
        SetTimes(result.sacrifice ?? times);
        SetCard(null);
    }

    public void OnExtraction(DecomposeCardResultVO result)
    {
        extractionEnd = EndOf(result.countdown);
        SetCard(null);
    }

    protected override PageEventHandlerResult? Refuse(DeckItemVO card) => card.IsLocked ? Error(ECardPageErrorType.CARD_LOCKED) : null;

    protected override void OnCardPlaced(DeckItemVO card)
    {
        if (card.IsHighPrice())
            AskToGiveUp("foil.sell.foilTips", () => TakeBack(card));
    }

    protected override void TakeBack(DeckItemVO card) => cardStorage.DragOut();

    protected override void OnCardStorageUpdate()
    {
        bool isExtracting = curType == ViewType.Extract;
        heading.Text = DataStr.getString(isExtracting ? "decomposition.extract.title" : "sidebar.menu.decompose");
        objTipInfo.SetActive(curCard == null);
        objTipInfo.Text = DataStr.getString(isExtracting ? "decomposition.extract.hint" : "decomposition.sacrifice.hint");
        objDecomposeInfo.Active = curCard != null && !isExtracting;
        objExtractInfo.Active = curCard != null && isExtracting;
        labelDecomposeCount.Text = Yield?.stone ?? "-";
        labelDecomposeCardChipCount.Text = Yield?.shard ?? "-";
        UpdateExtractionInfo();
        UpdateTimeCountDown();

        bool isReady = SecondsLeft <= 0;
        buttonDecompose.isEnabled = !objDecomposeInfo.Active || (isReady && Yield != null);
        buttonExtract.isEnabled = !objExtractInfo.Active || (isReady && ExtractionPrice > 0 && ExtractionPrice <= Gold);
        ShowTab(buttonDecompose, !isExtracting);
        ShowTab(buttonExtract, isExtracting);
        Tween.Tint(otaBg.Object, (isExtracting ? WorkshopColors.Gain : Color.White).WithAlpha(0.5f), TintSeconds);
    }

    /// <summary>The row of the slot's card in a table by stars.</summary>
    private T? GetConfig<T>(IReadOnlyDictionary<string, T>? table) =>
        curCard == null || table == null ? default : table.GetValueOrDefault(
            Utils.IntToString(GDSProxy.Instance.gds_GetCardOriginalStar(curCard.baseId)));

    private void UpdateExtractionInfo()
    {
        if (curCard == null)
            return;
        int price = ExtractionPrice;
        otaCradIcon.Show(GDSProxy.Instance.gds_GetDeckItemVO(curCard.baseId));
        labCradCount.Text = price == 0 ? "-" : "X " + Utils.IntToString(curCard.evolveLevel);
        labGoldCostCount.Text = price == 0 ? "-" : Utils.IntToString(price);
        labGoldCostCount.Color = price > Gold ? Means.Lacking : Color.White;
    }

    private void OnClickDecompose() => Use(ViewType.Decompose, "decomposition.sacrifice.warning", Evolve.DecomposeCard);

    private void OnClickExtract() => Use(ViewType.Extract, "decomposition.extract.warning", Evolve.ExtractCard);

    private void Use(ViewType type, string warning, Action<int> request)
    {
        if (type != curType)
        {
            curType = type;
            OnCardStorageUpdate();
        }
        else if (curCard is { } card)
        {
            ConfirmationExtension.GetConfirmationVO(warning).SetOkClickHandler(() => request(card.gid)).ShowConfirmView();
        }
    }
}
