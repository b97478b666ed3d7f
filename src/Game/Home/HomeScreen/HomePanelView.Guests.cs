using System.Collections;

namespace Game.Home.HomeScreen;

// What other subsystems show on the home screen. Their owners put a template, or the thing itself, into the view file and give
// it the name of the field here; until then the place is empty.
public partial class HomePanelView
{
    private const float IntroDepth = -410;

    /// <summary>The entry of the beginner offer, copied to <see cref="BeginOfferRoot"/>.</summary>
    public ViewObject? bgwdtPrefab;
    public ViewObject? BeginOfferRoot;

    /// <summary>The pumpkin. Hears "SetContent" when it appears.</summary>
    public ViewObject? halloweenModulePrefab;

    /// <summary>The events that change by themselves, and the strip behind them. Hears "SetContent" with the list and "ClearEventsList".</summary>
    public ViewObject? ecBtn;
    public ViewObject? bannerSp;

    /// <summary>The first card that the tutorial gives.</summary>
    public FTECardRewardIntroView? FTECardRewardIntroViewPrefab;

    public HomePageScroller? m_homePageSrollerPrefab;

    private ViewObject? halloweenModule;
    private FTECardRewardIntroView? FTECardRewardIntroViewObj;
    private HomePageScroller? m_homePageScroller;

    /// <summary>Shows the events that run, or none.</summary>
    public void ShowEventCenter(EventCenterVO? events)
    {
        bool isShown = events?.EventItems is { Count: > 0 };
        if (bannerSp != null)
            bannerSp.Active = isShown;
        if (ecBtn == null)
            return;
        if (!isShown)
            ecBtn.Send("ClearEventsList");
        ecBtn.Active = isShown;
        if (isShown)
            ecBtn.Send("SetContent", events);
    }

    /// <summary>The pumpkin stays for as long as its record says; without one it goes.</summary>
    public void EnableHalloween(HomePanelVO.HalloweenEventVO? vo)
    {
        if (vo != null && halloweenModulePrefab != null)
        {
            halloweenModule ??= halloweenModulePrefab.Copy(Object);
            FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(DelayEventId.HALLOWEEN_PUMPKIN, vo.countDown, HideHalloween);
            halloweenModule.Active = true;
            halloweenModule.Send("SetContent");
        }
        else
        {
            HideHalloween();
        }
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

    public void ShowHomePageScroller()
    {
        homeEventManager.LayOut(asRow: true);
        StartRoutine(CreateHomePageScroller());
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
        ViewObject offer = bgwdtPrefab.Copy(BeginOfferRoot);
        offer.Name = "2_BeginnerOffer";
        offer.Active = false;
    }

    private void HideHalloween()
    {
        if (halloweenModule.IsAlive())
            halloweenModule.Active = false;
    }

    private IEnumerator CreateHomePageScroller()
    {
        MainContainer.ShowTransitionWithConnecting(true);
        yield return null;
        if (m_homePageScroller == null && m_homePageSrollerPrefab != null)
        {
            m_homePageScroller = m_homePageSrollerPrefab.Copy(Object);
            yield return null;
        }

        MainContainer.ShowTransitionWithConnecting(false);
        m_homePageScroller?.Show(true);
    }
}
