namespace Game.Upgrades.Foil;

/// <summary>Materials fill two bars of a card until it turns foil; a foil card in its last form can be recast for a higher bonus.</summary>
[StartupView(11, ApplicationFacade.MODULE_CARD_FOIL, Template = "Views/Upgrades/Foil")]
public sealed class CardFoilView : CardEvolveView
{
    public const int UnlockLevel = 15;

    public FoilBar foilProgress = null!;
    public FoilBar foilProgressRare = null!;
    public Label valueFactorLabel = null!;
    public Label foilButtonLabel = null!;

    /// <summary>Seen with a card.</summary>
    public ViewObject FoilBtnNode = null!;

    /// <summary>Seen without a card.</summary>
    public ViewObject FoilMarksNode = null!;

    /// <summary>
    /// The first clan's common material and the double item; each clan's rare and recast material; the other clans' common ones.
    /// </summary>
    public CommonReward[] foilMarks = [];

    public ViewObject doubleItemNode = null!;
    public CheckBox checkDoubleItem = null!;
    public Label doubleItemDesc = null!;
    public ItemIcon doubleItemIcon = null!;

    /// <summary>Seen while double items are used.</summary>
    public ViewObject doubleHighlight = null!;

    public CardFoilFTEDialog foilFTEDialog = null!;

    /// <summary>The player's materials during a scripted lesson, whose answers would overwrite them.</summary>
    private List<FoilMarksVO>? fteFoilMarks;

    private FoilMarksVO Materials => (hero == null ? null : PlayerInfoProxy.GetPlayerInfo()?.GetFoilMark(hero.clan)) ?? new FoilMarksVO();

    public override void Clear()
    {
        base.Clear();
        foilFTEDialog.SetActive(false);
    }

    public override Action KeepChoice()
    {
        var chooseAgain = base.KeepChoice();
        (bool isDoubled, bool isExplained) = (checkDoubleItem.IsChecked, foilFTEDialog.Object.Active);
        return () =>
        {
            chooseAgain();
            if (hero != null && isDoubled)
                checkDoubleItem.IsChecked = true;
            foilFTEDialog.SetActive(isExplained);
        };
    }

    /// <summary>A new bonus is celebrated; mere progress only moves the bars.</summary>
    public void OnFoilReply(EvolveResultVO vo)
    {
        if (hero == null || vo.newCard is not { } card)
            return;
        if (card.imgID == 0)
            card.imgID = GDSProxy.Instance.gds_GetCard(card.id)?.imgID ?? 0;
        if (card.isFoil && card.foilBonus != hero.foilBonus)
        {
            OnEvolveFinishedReply(vo);
            return;
        }

        card.parted = hero.parted;
        hero = card;
        SoundHelper.PlaySFX(SoundName.ON_ITEMANIM);
        ShowBaseCard();
    }

    public void ShowFTEDialog(bool isFoil) => foilFTEDialog.Open(isFoil);

    protected override void Created()
    {
        base.Created();
        foilProgress.Changed += OnChoiceChanged;
        foilProgressRare.Changed += OnChoiceChanged;
    }

    protected override List<DeckItemVO> GetCandidates(DeckItemVO? baseCard) => Deck.GetFoilCards(baseCard);

    protected override void ShowEvolveResult(List<DeckItemVO?> cards)
    {
        Clear();
        Send(ApplicationFacade.MODULE_FOIL_RESULT, cards);
    }

    protected override void OnStorageUpdate()
    {
        checkDoubleItem.SetSilently(false);
        ShowBaseCard();
    }

    protected override void OnEvolveButtonClicked()
    {
        if (hero == null || (foilProgress.Count + foilProgressRare.Count == 0 && !TutorialState.AnswersForServer))
            return;
        if (TutorialState.AnswersForServer)
            SpendInLesson(hero);
        ProxyManager.GetProxy<EvolveProxy>()?.FoilCards(hero.gid, [foilProgress.Count, foilProgressRare.Count], foilProgressRare.DoubleCount);
    }

    private void ShowBaseCard()
    {
        FoilBtnNode.Active = hero != null;
        FoilMarksNode.Active = hero == null;
        var after = hero == null ? null : CalcEvolveValue(hero);
        BaseCard.Preview(after, hero, true);
        ShowPreview(after);
        if (hero != null)
        {
            hero.UpdateFoilLimit();
            foilButtonLabel.Text = DataStr.getString(hero.CanRecast() ? "foil.foil.recastButton" : "foil.foil.foilButton");
            doubleItemNode.Active = hero.CanRecast();
            bool fitsDouble = hero.foilLimit[(int)DeckItemVO.FoilType.rare] - hero.rareProgress > 1;
            checkDoubleItem.On = fitsDouble;
            if (!fitsDouble || Materials.doubleItemCount < 1)
                checkDoubleItem.SetSilently(false);
            checkDoubleItem.Object.GetAll<Sprite>().ForEach(part => part.IsGray = !fitsDouble);
            valueFactorLabel.Text = BonusText(hero);
            UpdateFoilProgress(hero);
        }

        UpdatePrice();
        if (hero?.CanRecast() == true)
            Send(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_recast");
    }

    /// <summary>The price is paid with materials.</summary>
    protected override void UpdatePrice()
    {
        UpdateFoilMarks();
        UpdateStock();
    }

    private static bool HasRange(DeckItemVO card) => card.foilFactor is [var low, var top] && top != 0 && top != low;

    /// <summary>The card with the lowest bonus that it can get, and the highest as the end of a range.</summary>
    private static DeckItemVO CalcEvolveValue(DeckItemVO card)
    {
        var after = card.Clone();
        int health = card.HP - card.foilExtraHP, attack = card.ATK - card.foilExtraATK;
        (after.HP, after.ATK) = (Raise(health, card.foilFactor[0]), Raise(attack, card.foilFactor[0]));
        if (HasRange(card))
            (after.previewMaxHP, after.previewMaxATK) = (Raise(health, card.foilFactor[1]), Raise(attack, card.foilFactor[1]));
        return after;

        static int Raise(int value, int percent) => (int)(value * (percent + 100) * 0.01f);
    }

    private static string BonusText(DeckItemVO card)
    {
        string range = " +" + Percent(card.foilFactor[0]) + (HasRange(card) ? " ~ " + Percent(card.foilFactor[1]) : "");
        return card.foilBonus == 0
            ? DataStr.getString("foil.foil.valueBonus") + range
            : $"{DataStr.getString("foil.foil.originalBonus")} +{Percent(card.foilBonus)}\n{DataStr.getString("foil.foil.newBonus")}{range}";

        static string Percent(int value) => Utils.IntToString(value) + "%";
    }

    private void UpdateFoilMarks()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { foilItems.Count: > 0 } player)
            return;
        if (TutorialState.AnswersForServer)
            player.foilItems = fteFoilMarks ??= player.foilItems;

        (int Id, int Count)[] stock =
        [
            (player.foilItems[0].commonItemId, player.foilItems[0].commonItemCount),
            (player.foilItems[0].doubleItemId, player.foilItems[0].doubleItemCount),
            .. player.foilItems.SelectMany(clan => new[] { (clan.rareItemId, clan.rareItemCount), (clan.recastItemId, clan.recastItemCount) }),
            .. player.foilItems.Skip(1).Select(clan => (clan.commonItemId, clan.commonItemCount)),
        ];
        foreach ((var cell, (int id, int count)) in foilMarks.Zip(stock))
            cell.ShowStock(id, count);
    }

    /// <summary>Shows the card's points, with nothing chosen.</summary>
    private void UpdateFoilProgress(DeckItemVO card)
    {
        var owned = Materials;
        doubleItemIcon.ShowItem(owned.doubleItemId);
        foilProgress.SetContent(card, DeckItemVO.FoilType.common, owned.commonItemId);
        foilProgressRare.SetContent(card, DeckItemVO.FoilType.rare, card.CanRecast() ? owned.recastItemId : owned.rareItemId);
    }

    /// <summary>Leaves what the player has chosen: they may have bought something for it just then.</summary>
    private void UpdateStock()
    {
        if (hero == null || !FoilBtnNode.Active)
            return;
        var owned = Materials;
        foilProgress.SetStock(owned.commonItemCount);
        foilProgressRare.SetStock(
            hero.CanRecast() ? owned.recastItemCount : owned.rareItemCount, checkDoubleItem.IsChecked ? owned.doubleItemCount : 0);
    }

    private void OnChoiceChanged()
    {
        EvolveTrigger.isEnabled = foilProgress.Count + foilProgressRare.Count > 0;
        var owned = Materials;
        doubleHighlight.Active = checkDoubleItem.IsChecked;
        doubleItemDesc.Text = checkDoubleItem.IsChecked
            ? $"{Names.OfItem(owned.doubleItemId)}: {Utils.IntToString(owned.doubleItemCount - foilProgressRare.DoubleCount)}"
            : DataStr.getString("foil.foil.itemDes");
    }

    private void SetUseRareBuffItem(bool value)
    {
        if (value && Materials.doubleItemCount < 1)
        {
            checkDoubleItem.SetSilently(false);
            ConfirmationExtension.GetConfirmationVO("foil.foil.notEnoughItem")
                .SetOkClickHandler(() => Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_SHOP))
                .ShowConfirmView();
            return;
        }

        if (hero != null)
            UpdateFoilProgress(hero);
        UpdateStock();
    }

    private void SpendInLesson(DeckItemVO card)
    {
        var pinned = Materials;
        pinned.commonItemCount -= foilProgress.Count;
        pinned.doubleItemCount -= foilProgressRare.DoubleCount;
        if (card.CanRecast())
            pinned.recastItemCount -= foilProgressRare.Count - foilProgressRare.DoubleCount;
        else
            pinned.rareItemCount -= foilProgressRare.Count;
    }
}
