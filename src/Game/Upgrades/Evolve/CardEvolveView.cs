namespace Game.Upgrades.Evolve;

/// <summary>Two copies of a card become its next form. The foil screen is the same without the second slot.</summary>
[StartupView(10, ApplicationFacade.MODULE_EVOLVE_EVOLVE, Template = "Views/Upgrades/Evolve")]
public partial class CardEvolveView : WorkshopView
{
    public const float MAX_ADDITION_PERCENT = 0.1f;
    public const float NORMAL_ADDITION_PERCENT = 0.05f;

    /// <summary>From these stars on the player is warned of evolving too early.</summary>
    private const int WarnedStars = 5;

    /// <summary>From these stars on that warning can't be switched off.</summary>
    private const int AlwaysWarnedStars = 7;

    public PictureButton EvolveTrigger = null!;
    public AniHeroInfo NewCardInfoAnim = null!;
    public Label? lb_costGold;

    /// <summary>What the base card has now, beside what its next form begins with.</summary>
    public Label? healthBefore;

    public Label? attackBefore;

    /// <summary>Tells what is lost for good, while a parent isn't fully trained.</summary>
    public Label? wasteTip;

    /// <summary>What each parent passes on.</summary>
    public Label? BaseCardAdditionContent;

    public Label? SacrificeCardAdditionContent;
    public Label? foilTip;
    public MergeConfirmDialog? ConfirmDialog;

    /// <summary>Due at the return from the result.</summary>
    private Action? OnEvolveAction;

    private TimeWatcher? dontShowTime;

    /// <summary>The share of its health and attack that a card passes on.</summary>
    public static float GetEvolveAdditionValue(DeckItemVO card) => card.level < card.maxLevel ? NORMAL_ADDITION_PERCENT : MAX_ADDITION_PERCENT;

    public static int PercentOf(DeckItemVO card) => (int)MathF.Round(GetEvolveAdditionValue(card) * 100);

    /// <summary>Empties the screen. The base card doesn't return to the player's cards, for a fresh list follows.</summary>
    public virtual void Clear()
    {
        hero = null;
        OnEvolveAction = null;
        SacrificeCard?.ClearSlots();
        BaseCard.ClearSlots();
        ConfirmDialog?.SetActive(false);
    }

    public void SetContent() => Offer(GetCandidates(hero), fromStart: true);

    public void ResetData() => picker.ClearPageContent(true);

    public void SaveContent()
    {
        int cost = CalcTotalCost();
        if (hero != null && Sacrifice is { } sacrifice && cost != 0 && cost <= Gold)
            ProxyManager.GetProxy<EvolveProxy>()?.EvolveCards(hero.gid, sacrifice.gid);
    }

    public void OnEvolveFinishedReply(EvolveResultVO vo)
    {
        if (vo.newCard is { } evolved)
        {
            DeckItemVO? sacrifice = Sacrifice;
            evolved.parted = hero?.parted ?? 0;
            ShowEvolveResult([ShownBaseCard, sacrifice, evolved]);
            hero = evolved;
            if (sacrifice != null)
                Deck.EvolveDelCard(sacrifice);
            OnEvolveAction = OnBaseCardDragout;
        }

        UpdateStatusBar();
    }

    public override void OnMediatorReturn()
    {
        base.OnMediatorReturn();
        Action? due = OnEvolveAction;
        OnEvolveAction = null;
        due?.Invoke();
    }

    protected virtual List<DeckItemVO> GetCandidates(DeckItemVO? baseCard) => Deck.GetEvolveCards(baseCard);

    protected virtual void ShowEvolveResult(List<DeckItemVO?> cards) => Send(ApplicationFacade.MODULE_EVOLVE_RESULT, cards);

    protected virtual void OnStorageUpdate()
    {
        DeckItemVO? baseCard = ShownBaseCard;
        DeckItemVO? sacrifice = Sacrifice;
        BaseCard.Preview(baseCard, null, false);
        foilTip?.SetActive(baseCard?.isFoil == true || sacrifice?.isFoil == true);
        DeckItemVO? after = baseCard != null && sacrifice != null ? CardUtility.CalcEvolveValue(baseCard, sacrifice, max: false) : null;
        ShowPreview(after);
        ShowChange(baseCard, sacrifice, after);
        if (lb_costGold != null)
            ShowCost(lb_costGold, EvolveTrigger, CalcTotalCost());
        ShowAddition(BaseCardAdditionContent, baseCard);
        ShowAddition(SacrificeCardAdditionContent, sacrifice);
        if (baseCard != null && sacrifice is { speedlv: > 0 })
            AskToGiveUp("foil.sell.foilTips", DeleteSacrificeCard);
    }

    protected virtual void OnEvolveButtonClicked()
    {
        if (hero == null || Sacrifice is not { } sacrifice)
            return;
        bool isRipe = hero.level >= hero.maxLevel && sacrifice.level >= sacrifice.maxLevel;
        bool mayBeQuiet = hero.star < AlwaysWarnedStars;
        if (isRipe || hero.star < WarnedStars || (mayBeQuiet && !dontShowTime.IsTimesUp()))
            Send(ApplicationFacade.EVOLVE_AC_EVOLVE);
        else
        {
            (int health, int attack) = CardUtility.WastedBy(ShownBaseCard!, sacrifice);
            string warning = DataStr.getString("dfte.evolve.popup", NORMAL_ADDITION_PERCENT * 100, Utils.LongNumber(attack), Utils.LongNumber(health));
            ConfirmDialog?.ShowConfirmDialog(_ => OnContinueEvolve(), warning, mayBeQuiet);
        }
    }

    /// <summary>Shows the health and attack that the upgrade leads to; hyphens without one.</summary>
    protected void ShowPreview(DeckItemVO? after)
    {
        NewCardInfoAnim.Preview(after, null, bSound: false, bHyphenInsteadOf0: after == null);
        NewCardInfoAnim.SetColor(after == null ? Color.White : WorkshopColors.Gain);
    }

    /// <summary>Profiles must not open over a lesson.</summary>
    protected override void Frame() => CardBrowser.bCouldNotBeShown = TutorialState.IsOnScreen;

    private static void ShowAddition(Label? label, DeckItemVO? parent)
    {
        label?.SetActive(parent != null);
        if (label == null || parent == null)
            return;
        label.Text = FormattableString.Invariant($"{DataStr.getString("common.level")} {parent.level}/{parent.maxLevel}\n+{PercentOf(parent)}%");
        label.Color = parent.level < parent.maxLevel ? Color.White : WorkshopColors.FullShare;
    }

    private static Color ColorOf(int change) => change < 0 ? WorkshopColors.Lacking : WorkshopColors.Gain;

    private void ShowChange(DeckItemVO? baseCard, DeckItemVO? sacrifice, DeckItemVO? after)
    {
        healthBefore?.Text = baseCard == null ? "-" : Utils.LongNumber(baseCard.HP);
        attackBefore?.Text = baseCard == null ? "-" : Utils.LongNumber(baseCard.ATK);
        wasteTip?.SetActive(false);
        if (baseCard == null || sacrifice == null || after == null)
            return;

        // The next form begins on level 1, so it is often weaker at first.
        NewCardInfoAnim.SetColors(ColorOf(after.HP - baseCard.HP), ColorOf(after.ATK - baseCard.ATK));
        (int health, int attack) = CardUtility.WastedBy(baseCard, sacrifice);
        wasteTip?.SetActive(health > 0 || attack > 0);
        wasteTip?.Text = DataStr.getString("evolve.waste", Utils.LongNumber(attack), Utils.LongNumber(health));
    }

    private int CalcTotalCost() => GDSProxy.Instance.calcEvolveCost(hero, Sacrifice);

    private void OnContinueEvolve()
    {
        if (ConfirmDialog!.IsDisableShow())
            dontShowTime = new TimeWatcher();
        ConfirmDialog.SetActive(false);
        Send(ApplicationFacade.EVOLVE_AC_EVOLVE);
    }
}
