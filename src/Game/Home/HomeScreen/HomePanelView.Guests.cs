using System.Collections;

namespace Game.Home.HomeScreen;

// What other subsystems show on the home screen.
public partial class HomePanelView
{
    private const float IntroDepth = -410;

    /// <summary>The entry of the beginner offer, copied to <see cref="BeginOfferRoot"/>.</summary>
    public ViewObject? bgwdtPrefab;
    public ViewObject? BeginOfferRoot;

    /// <summary>The pumpkin.</summary>
    public HalloweenModule halloweenModulePrefab = null!;

    /// <summary>The events that change by themselves, and the strip behind them.</summary>
    public EventCenterButton ecBtn = null!;
    public ViewObject? bannerSp;

    /// <summary>The first card that the tutorial gives.</summary>
    public FTECardRewardIntroView? FTECardRewardIntroViewPrefab;

    public HomePageScroller? m_homePageSrollerPrefab;

    private HalloweenModule? halloweenModule;
    private FTECardRewardIntroView? FTECardRewardIntroViewObj;
    private HomePageScroller? m_homePageScroller;

    /// <summary>Shows the events that run, or none.</summary>
    public void ShowEventCenter(EventCenterVO? events)
    {
        bool isShown = events?.EventItems is { Count: > 0 };
        if (bannerSp != null)
            bannerSp.Active = isShown;
        if (!isShown)
            ecBtn.ClearEventsList();
        ecBtn.SetActive(isShown);
        if (isShown)
            ecBtn.SetContent(events);
    }

    /// <summary>The pumpkin stays for as long as its record says; without one it goes.</summary>
    public void EnableHalloween(HomePanelVO.HalloweenEventVO? vo)
    {
        if (vo != null)
        {
            halloweenModule ??= halloweenModulePrefab.Copy(Object);
            FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(DelayEventId.HALLOWEEN_PUMPKIN, vo.countDown, HideHalloween);
            halloweenModule.SetActive(true);
            halloweenModule.SetContent(null);
        }
        else
        {
            HideHalloween();
        }
    }

    /// <summary>Claims the special gift in this many seconds, or as soon as the player is at home after that.</summary>
    public void SetSpecialGift(int seconds)
    {
        PopUpQueue.Remove(PopUp.SpecialGift);
        FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(DelayEventId.ANNIVERSARTY_GIFT, seconds, GiftCountDown);
    }

    /// <summary>Shows the tutorial's first card.</summary>
    public void ShowFTECardRewardIntro()
    {
        if (FTECardRewardIntroViewObj.IsAlive() || FTECardRewardIntroViewPrefab == null)
            return;
        FTECardRewardIntroViewObj = FTECardRewardIntroViewPrefab.Copy(Object, new Vector3(0, 0, IntroDepth));
        FTECardRewardIntroViewObj.ResourceReleaseHandle += (_, _) => ReleaseFTECardRewardIntroView();
        UpdateBossAppeared(false);
        FTECardRewardIntroViewObj.SetActive(true);
    }

    /// <summary>The intro's button, which the tutorial lights up.</summary>
    public ViewObject? GetFTECardRewardTrigger() => FTECardRewardIntroViewObj.OrNone()?.ContinueButton.Object;

    /// <summary>The player has seen the first card.</summary>
    public void ReleaseFTECardRewardIntroView()
    {
        if (FTECardRewardIntroViewObj.IsAlive())
            FTECardRewardIntroViewObj.Object.Destroy();
        FTECardRewardIntroViewObj = null;
        UpdateBossAppeared(bBossAppeared);
    }

    /// <summary>The home page in place of the tool bar, once it is there.</summary>
    public HomePageScroller? Page => m_homePageScroller.OrNone();

    /// <param name="shown">Marks the places, which begin without marks.</param>
    public void ShowHomePageScroller(Action shown)
    {
        homeEventManager.LayOut(asRow: true);
        StartRoutine(CreateHomePageScroller(shown));
    }

    public void ReleaseNewHomePage()
    {
        homeEventManager.LayOut(asRow: false);
        if (m_homePageScroller.IsAlive())
            m_homePageScroller.Object.Destroy();
        m_homePageScroller = null;
    }

    private void CreateGuests()
    {
        if (bgwdtPrefab == null || BeginOfferRoot == null)
            return;
        var offer = bgwdtPrefab.Copy(BeginOfferRoot);
        offer.Name = "2_BeginnerOffer";
        offer.Active = false;
    }

    private void GiftCountDown() => PopUpQueue.Add(PopUp.SpecialGift, ClaimGift);

    private static void ClaimGift()
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is not { specialGift: not null } home)
            return;
        home.specialGift = null;
        ProxyManager.GetProxy<AnniversaryGiftProxy>()?.ClaimSpecialGifts();
    }

    private void HideHalloween()
    {
        if (halloweenModule.IsAlive())
            halloweenModule.SetActive(false);
    }

    private IEnumerator CreateHomePageScroller(Action shown)
    {
        MainContainer.ShowConnecting(true);
        yield return null;
        if (m_homePageScroller == null && m_homePageSrollerPrefab != null)
        {
            m_homePageScroller = m_homePageSrollerPrefab.Copy(Object);
            yield return null;
        }

        MainContainer.ShowConnecting(false);
        m_homePageScroller?.Show(true);
        shown();
    }
}
