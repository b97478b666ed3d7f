namespace Game.Home.HomeScreen;

// What follows when the home data has arrived.
public partial class HomePanelMediator
{
    [Hears(ApplicationFacade.LOAD_INFO_OK)]
    private void Refresh(LoadInfoVO reply)
    {
        loadInfoVO = reply;
        isOutdated = false;
        levelOfData = Player?.level ?? 0;
        view.UpdateTimeStamp();
        CompareExchangeShop(reply);
        SendNotification(ApplicationFacade.NOTIFICATION_UPDATE_HAS_OFFER, reply.hasOffer);
        if (locked)
            return;

        ProxyManager.GetProxy<GameMessageProxy>()?.unLock();
        if (!IsLoadedAgain)
        {
            ClearStack(bForceClearAll: true);
            Push();
        }
        else if (isPeek && isActive)
        {
            OnModuleSwitchedIn();
        }

        view.SetContext(reply);
        if (LoadingScene.GetDeepLink() is not "" and var link && TutorialState.IsFirstStageOver && !TutorialState.IsRunning)
        {
            LoadingScene.SetDeeplinkConfirmState(false);
            LoadingScene.DeepLinkReceive(link);
            isOutdated = true;
        }
        else
        {
            CheckSurprise(reply);
        }

        if (!TutorialState.IsEnabled && !TutorialState.IsFirstStageOver)
            ProxyManager.GetProxy<FTEProxy>()?.SendCompleteStage("0");
    }

    private void CompareExchangeShop(LoadInfoVO reply)
    {
        if (playerProxy is not { } settings || settings.ExchangeshopTimestamp == reply.exchangeshopTimestep)
            return;
        settings.ExchangeshopTimestamp = reply.exchangeshopTimestep;
        settings.IsExchangeshopUpdate = true;
    }

    private void ShowSideBarCountdowns(LoadInfoVO reply)
    {
        bool isBattle = reply.gvgEndCountDown != 0;
        Show(new SideButtonCountdownVO(
            "guild", isBattle ? reply.gvgEndCountDown : reply.gvgBeginCountDown, isBattle, true,
            DataStr.getString(isBattle ? "sidebar.countdown.guild.battleend" : "sidebar.countdown.guild.battlestart"), "tag_guild", false));

        var map = reply.questActivity ?? new QuestMapVO();
        bool isAlwaysShown = map.extraMapInfo is { dontHide: not 0 };
        Show(new SideButtonCountdownVO("questModeNormal", map.countdown, true, true, "", $"tag_{map.mapType}", isAlwaysShown));

        Show(new SideButtonCountdownVO("gacha", reply.gachaStormEndCountdown, true, true, "", "tag_gachaStorm", false));

        void Show(SideButtonCountdownVO countdown)
        {
            countdown.countdown = Math.Max(0, countdown.countdown - (long)reply.Elapsed);
            SendNotification(ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, countdown);
            view.Page?.SetCountdown(countdown);
        }
    }

    /// <summary>Offers, rewards and adverts that come by themselves.</summary>
    private void CheckSurprise(LoadInfoVO reply)
    {
        if (reply.beginOffer != null)
            SendNotification(ApplicationFacade.CHECK_BEGIGINER_OFFER, reply.beginOffer);
        bool isRewardTaken = reply.loginRewards is { todayGot: not 0 };
        if (!isRewardTaken)
            SendNotification(ApplicationFacade.NOTIFICATION_UPDATE_SEED_USEROFFER, reply.userOffer);
        if (reply.loginRewards != null)
            SendNotification(ApplicationFacade.SHOW_LOGIN_REWARDS, reply.loginRewards);
        if (isRewardTaken)
            return;
        SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.First_Load);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }
}
