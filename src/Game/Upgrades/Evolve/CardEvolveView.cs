using System.Globalization;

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

    /// <summary>What each parent passes on.</summary>
    public Label? BaseCardAdditionContent;

    public Label? SacrificeCardAdditionContent;
    public Label? foilTip;
    public MergeConfirmDialog? ConfirmDialog;

    /// <summary>Due at the return from the result.</summary>
    private Action? OnEvolveAction;

    /// <summary>The earlier choice is put back, and the player has agreed to it already.</summary>
    private bool isChoosingAgain;

    /// <summary>Has the last day on which this player didn't want to be warned again.</summary>
    private static string QuietDayKey => $"evolve_warning_quiet_{PlayerInfoProxy.GetPlayerInfo()?.uid}";

    private static string Today => Clock.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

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

    public override Action KeepChoice()
    {
        (var first, DeckItemVO[] second, bool isAsked) = (hero, [.. Spent], ConfirmDialog?.Object.Active == true);
        int page = pageOfFirst;
        return () =>
        {
            if (FindAgain(first) is not { } card)
                return;
            AddBaseCard(card);
            pageOfFirst = page;
            isChoosingAgain = true;
            foreach (var partner in MarkAgain(second))
                SacrificeSlot?.DragIn(WithoutFoil(partner), backup: partner);
            isChoosingAgain = false;
            ConfirmDialog?.SetActive(isAsked && Sacrifice != null);
        };
    }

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
            var sacrifice = Sacrifice;
            evolved.parted = hero?.parted ?? 0;
            ShowEvolveResult([ShownBaseCard, sacrifice, evolved]);
            hero = evolved;
            if (sacrifice != null)
                Deck.EvolveDelCard(sacrifice);
            OnEvolveAction = OnBaseCardDragout;
        }
    }

    public override void OnMediatorReturn()
    {
        base.OnMediatorReturn();
        var due = OnEvolveAction;
        OnEvolveAction = null;
        due?.Invoke();
    }

    protected virtual List<DeckItemVO> GetCandidates(DeckItemVO? baseCard) => Deck.GetEvolveCards(baseCard);

    protected virtual void ShowEvolveResult(List<DeckItemVO?> cards) => Send(ApplicationFacade.MODULE_EVOLVE_RESULT, cards);

    protected virtual void OnStorageUpdate()
    {
        var baseCard = ShownBaseCard;
        var sacrifice = Sacrifice;
        BaseCard.Preview(baseCard, null, false);
        foilTip?.SetActive(baseCard?.isFoil == true || sacrifice?.isFoil == true);
        ShowPreview(baseCard != null && sacrifice != null ? CalcEvolveValue(baseCard, sacrifice) : null);
        UpdatePrice();
        ShowAddition(BaseCardAdditionContent, baseCard);
        ShowAddition(SacrificeCardAdditionContent, sacrifice);
        if (baseCard != null && sacrifice?.IsHighPrice() == true && !isChoosingAgain)
            AskToGiveUp("foil.sell.foilTips", DeleteSacrificeCard);
    }

    protected override void UpdatePrice()
    {
        if (lb_costGold != null)
            ShowCost(lb_costGold, EvolveTrigger, CalcTotalCost());
    }

    protected virtual void OnEvolveButtonClicked()
    {
        if (hero == null || Sacrifice is not { } sacrifice)
            return;
        bool isRipe = hero.level >= hero.maxLevel && sacrifice.level >= sacrifice.maxLevel;
        bool mayBeQuiet = hero.star < AlwaysWarnedStars;
        if (isRipe || hero.star < WarnedStars || (mayBeQuiet && Preferences.GetString(QuietDayKey) == Today))
            Send(ApplicationFacade.EVOLVE_AC_EVOLVE);
        else
            ConfirmDialog?.ShowConfirmDialog(
                _ => OnContinueEvolve(), DataStr.getString("dfte.evolve.popup", NORMAL_ADDITION_PERCENT * 100), mayBeQuiet);
    }

    /// <summary>Shows the health and attack that the upgrade leads to; hyphens without one.</summary>
    protected void ShowPreview(DeckItemVO? after)
    {
        NewCardInfoAnim.Preview(after, null, bSound: false, bHyphenInsteadOf0: after == null);
        NewCardInfoAnim.SetColor(after == null ? Color.White : WorkshopColors.Gain);
    }

    /// <summary>Profiles must not open over a lesson.</summary>
    protected override void Frame() => CardBrowser.bCouldNotBeShown = TutorialState.IsOnScreen;

    /// <summary>Neither parent passes its foil on, but the first card keeps its own, which then adds to the next form.</summary>
    private static DeckItemVO CalcEvolveValue(DeckItemVO baseCard, DeckItemVO sacrifice)
    {
        var evolved = CardUtility.CalcEvolveValue(baseCard, sacrifice, max: false);
        evolved.HP += evolved.HP * baseCard.foilBonus / 100;
        evolved.ATK += evolved.ATK * baseCard.foilBonus / 100;
        return evolved;
    }

    private static void ShowAddition(Label? label, DeckItemVO? parent)
    {
        label?.SetActive(parent != null);
        if (label == null || parent == null)
            return;
        label.Text = FormattableString.Invariant(
            $"{DataStr.getString(LocalizationKey.LEVEL)} {parent.level}/{parent.maxLevel}\n+{PercentOf(parent)}%");
        label.Color = parent.level < parent.maxLevel ? Color.White : WorkshopColors.FullShare;
    }

    private int CalcTotalCost() => GDSProxy.Instance.calcEvolveCost(hero, Sacrifice);

    private void OnContinueEvolve()
    {
        if (ConfirmDialog!.IsDisableShow())
        {
            Preferences.SetString(QuietDayKey, Today);
            Preferences.Save();
        }

        ConfirmDialog.SetActive(false);
        Send(ApplicationFacade.EVOLVE_AC_EVOLVE);
    }
}
