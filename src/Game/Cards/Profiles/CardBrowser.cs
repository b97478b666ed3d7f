using System.Collections;

namespace Game.Cards.Profiles;

/// <summary>
/// A card's profile: its art, its values, its skill and its combos. It flies in from what was touched.
/// </summary>
[StartupView(29, ApplicationFacade.MODULE_CARD_BROWSER)]
public sealed partial class CardBrowser : Component
{
    /// <summary>Names of <see cref="eventHandler"/>.</summary>
    public const string FlownIn = "animEnd";

    public const string ComboCard = "comboCard";
    public const string StatsLesson = "card_stats_fte";

    /// <summary>The tutorial's name for the first combo.</summary>
    public const string FirstCombo = "fte_skill_combo1";

    private const int Turkey = 91005;
    private const int Reindeer = 91006;

    // Make room for the tool bar.
    private const float ShiftForMenu = -65;
    private const float ZoomForMenu = 0.85f;

    /// <summary>The tutorial has a card on the pointer, so no card may be looked at.</summary>
    public static bool bCouldNotBeShown;

    public Picture bgBlack = null!;

    /// <summary>Makes room for the tool bar.</summary>
    public ScreenAdapter content = null!;

    public CardSimple cardPrefab = null!;
    public CardMultiLayer cardPrefab_ml = null!;
    public ViewObject go_leftPanel = null!;
    public PictureButton closeButton = null!;

    public ViewObject vipRetryPanel = null!;
    public Label vipRetryCount = null!;
    public PictureButton vipRetryButton = null!;

    /// <summary>The card on show.</summary>
    [SetByCode] public DeckItemVO? data;

    private CardSimple card = null!;
    private CardMultiLayer card_ml = null!;

    /// <summary>A tap on the ground closes the profile.</summary>
    private bool cancelAble;

    private int heardCard;
    private Routine? statsCheck;

    public event Action<DeckItemVO>? cardClickHandler;

    /// <summary>With the id of a card.</summary>
    public event EventHandler<SimpleEventArgs>? comboCardClickHandler;

    public event Action<string, object?>? eventHandler;

    /// <summary>Cards can be locked, and the player has come that far.</summary>
    internal static bool IsLockingOn => CardBrowserMediator.canToogleLockCard && TutorialState.IsFirstStageOver;

    /// <summary>The lesson about combos waits for the first of them to be touched.</summary>
    private static bool IsInComboLesson => TutorialState.IsShowing(Lesson.Combos) && !TutorialState.IsOver(Lesson.Combos);

    /// <param name="animate">Lets the card fly in.</param>
    public void SetContent(DeckItemVO? shown, bool animate)
    {
        if (shown == null)
            return;

        data = shown;
        card.SetContent(shown, card_ml);
        UpdateRightPanel(shown);
        PlayVoice(shown);
        ShowRetry(shown);
        ShowFoilBonus(shown);
        if (comboDetail.Active)
            CloseComboDetail();
        cancelAble = false;
        DesiredBoxColliderZ = TutorialState.AnswersForServer ? InFront : 0;
        comboFlyEnd = !animate;
        if (animate)
            BeginAnimation();
        else
            CheckStatsLesson();
        RefreshLockButton();
    }

    /// <summary>Forgets the card.</summary>
    public void ResetData()
    {
        data = null;
        StopStatsCheck();
    }

    /// <summary>The combo card of a row was tapped.</summary>
    internal void OnComboListCard(int cardId)
    {
        if (!IsInAnimation)
            comboCardClickHandler?.Invoke(this, new SimpleEventArgs(cardId));
    }

    protected override void Created()
    {
        Follow(static () => PlayerInfoProxy.GetPlayerInfo() is { VIPLeftSecs: > 0 }, isVip => vipRetryButton.isEnabled = isVip);
        bgBlack.Color = Color.Black with { A = 219 / 255f };
        card = cardPrefab.Object.Copy(go_leftPanel).Get<CardSimple>()!;
        card_ml = cardPrefab_ml.Object.Copy(go_leftPanel).Get<CardMultiLayer>()!;
        foreach (var big in new[] { card.Object, card_ml.Object })
        {
            big.LocalPosition = new Vector3(0, 0, -1);
            TouchEvents.Of(big).Clicked += _ => OnCardClick();
        }

        CreateFlight();
    }

    protected override void Enabled()
    {
        LoadBackgrounds();
        MakeRoom();
        if (data != null)
            CheckStatsLesson();
    }

    protected override void Disabled()
    {
        IsInAnimation = false;
        lastCardId = 0;
        heardCard = 0;
        statsCheck = null;
        UnloadBackgrounds();
        comboTweenList.ForEach(static tween => tween.JumpToEnd());
        StopRoutines();
    }

    private void MakeRoom()
    {
        bool hasMenu = IsLockingOn;
        content.adp_offset = content.adp_offset with { X = hasMenu ? ShiftForMenu : 0 };
        content.LocalScale = new Vector3(hasMenu ? ZoomForMenu : 1);
        content.ReAdjust();
    }

    /// <summary>The profile is filled more than once while it opens, but the card speaks once.</summary>
    private void PlayVoice(DeckItemVO shown)
    {
        if (heardCard == shown.id || !Object.Shown)
            return;
        heardCard = shown.id;
        SoundHelper.PlaySFX(shown switch
        {
            { id: Reindeer } => SoundName.ON_CARD_REINDEER,
            { id: Turkey } => SoundName.ON_CARD_TURKEY,
            { clan: ClanType.ZIDAR, IsLayered: true } => SoundName.ON_CARD_ZIDAR,
            _ => null,
        });
    }

    /// <summary>VIPs may exchange the card that a single summon brought.</summary>
    private void ShowRetry(DeckItemVO shown)
    {
        var summons = ProxyManager.GetProxy<GachaProxy>();
        bool isOffered = summons is { gachaCanRetry: true, isSingleGacha: true } && summons.lastGachaId == shown.id && TutorialState.IsFirstStageOver;
        vipRetryPanel.Active = isOffered;
        if (isOffered)
            vipRetryCount.Text = DataStr.getString("vip.gacha.text.cardTimes", summons!.gachaRetryCount);
    }

    private void OnCardClick()
    {
        if (data != null && !IsInAnimation && comboFlyEnd && !IsInComboLesson)
            cardClickHandler?.Invoke(data);
    }

    private void OnRetry() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.GACHA_VIP_RETRY, data);

    /// <summary>A tap on the ground.</summary>
    private void OnClick()
    {
        if (cancelAble && !IsLockingOn)
            onClose();
    }

    private void onClose() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK);

    private void CheckStatsLesson()
    {
        StopStatsCheck();
        statsCheck = StartRoutine(Card_Stats_FTE());
    }

    private void StopStatsCheck()
    {
        statsCheck?.Stop();
        statsCheck = null;
    }

    private IEnumerator Card_Stats_FTE()
    {
        yield return Wait.Seconds(0.3f);
        if (!TutorialState.IsFirstStageOver || TutorialState.IsOver(Lesson.Combos) || comboCount == 0)
        {
            cancelAble = true;
            yield break;
        }

        eventHandler?.Invoke(StatsLesson, null);
        yield return Wait.Seconds(0.4f);
        cancelAble = true;
    }
}
