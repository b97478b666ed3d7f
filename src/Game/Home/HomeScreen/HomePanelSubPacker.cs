namespace Game.Home.HomeScreen;

/// <summary>
/// The subscription pack on the home screen: a chest that was bought once and opens again and again. A button leads to its
/// details, where the player claims what is in it or buys more.
/// </summary>
public sealed class HomePanelSubPacker : Component
{
    private const string EntryPicture = "monthly_pack";

    public ViewObject go_subPackEnter = null!;
    public ViewObject go_ringEff = null!;
    public ViewObject go_detailView = null!;
    public OTA_Texture ota_enterIcon = null!;
    public OTA_Texture ota_chestIcon = null!;
    public Label lab_desc = null!;
    public Label lab_count = null!;
    public CountDown nextCountDown = null!;
    public PictureButton imgBtn_clarim = null!;
    public PictureButton buyButton = null!;

    private HomePanelVO.SubpackVO? data;

    /// <summary>When the details arrived.</summary>
    private float timeStamp;

    private static HomeProxy? Model => ProxyManager.GetProxy<HomeProxy>();

    /// <summary>Above 0 there is a pack, above 1 something waits in it.</summary>
    public void ShowSubPack(int state)
    {
        ota_enterIcon.SetMiscRes(EntryPicture, needActive: true);
        go_subPackEnter.Active = state > 0;
        go_ringEff.Active = state > 1;
    }

    /// <summary>Asks for the details, which open the panel.</summary>
    public void ShowCurrent() => Model?.GetSubscriptionPack();

    public void SetContent(HomePanelVO.SubPackInfoVO? info)
    {
        timeStamp = Clock.RealTime;
        data = info?.info?.FirstOrDefault();
        ShowPackDetail(data);
    }

    /// <summary>Shows the panel with a pack, or closes it.</summary>
    public void ShowPackDetail(HomePanelVO.SubpackVO? pack)
    {
        go_detailView.Active = pack != null;
        MainContainer.ShowScreenMaskWithCounter(this, pack != null);
        if (pack == null)
        {
            EscapeResponseManager.UnRegisterResponse(Object);
            return;
        }

        EscapeResponseManager.RegisterResponse(Object, nameof(CloseHandler));
        lab_desc.Text =
            DataStr.getString("onlineSubscription.chest.content", QuestRewardsUtility.Instance.GetItemName(pack.rewards?.FirstOrDefault()));
        lab_count.Text = pack.IsActivated() ? DataStr.getString("onlineSubscription.chest.left", pack.leftTimes) : "";
        int next = GetNextTime(pack.next);
        nextCountDown.SetActive(pack.IsActivated());
        nextCountDown.CountDownSecond = next;
        ota_chestIcon.SetItemRes(pack.id);
        imgBtn_clarim.isEnabled = pack.CanClaim();
        buyButton.isEnabled = pack.CanBuyMore();
        pack.next = next;
        if (pack.CanClaim())
            FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(DelayEventId.SUBSCRIPTION_CLAIM, pack.claimExpire, ClaimExpireHandler);
    }

    /// <summary>What is left now of a time that came with the details.</summary>
    public int GetNextTime(int next) => next - (int)MathF.Ceiling(Clock.RealTime - timeStamp);

    public void ClaimHandler()
    {
        if (data != null)
            Model?.ClaimSubscriptionPack(data.id);
        CloseHandler();
    }

    public void BuyHandler()
    {
        if (data is not { } pack)
            return;
        if (!pack.CanBuyMore())
        {
            ConfirmationExtension.Tell("error.10943", Utils.IntToString(pack.canBuy));
            return;
        }

        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.OPEN_MODULE_WITH_PARAMETER,
            new OpenModuleWithParameterVO(ApplicationFacade.MODULE_BUY_GEMS, $"BuyGems_{Utils.IntToString(pack.pay)}"));
        CloseHandler();
    }

    public void CloseHandler()
    {
        FPSDisplay.Instance.RemoveDelayEvent(DelayEventId.SUBSCRIPTION_CLAIM, ClaimExpireHandler);
        ShowPackDetail(null);
    }

    protected override void Created()
    {
        nextCountDown.OnTimeUp = _ => NextTimeUpHandler();
        go_detailView.Active = false;
    }

    protected override void FirstShown() => nextCountDown.prefix = DataStr.getString("onlineSubscription.countdown.collect") + " ";

    private void NextTimeUpHandler()
    {
        if (nextCountDown.lab_text.IsAlive())
            nextCountDown.lab_text.Text = "";
        imgBtn_clarim.isEnabled = data is { leftTimes: > 0 };
    }

    /// <summary>The chest has closed again while the player looked at it.</summary>
    private void ClaimExpireHandler()
    {
        CloseHandler();
        ConfirmationExtension.Tell("castle.error.1");
    }
}
