namespace Game.Home;

/// <summary>What the home screen shows and what runs now.</summary>
[StartupModel(4)]
public sealed partial class HomeProxy() : Proxy(NAME)
{
    public const string NAME = "HomeProxy";
    public const string MARKS = "home_marks";

    /// <summary>The quest modes that are open to everybody, a bit each.</summary>
    private const int ModesOfAll = 3;

    /// <summary>The same with the nightmare mode.</summary>
    private const int AllModes = 7;

    /// <summary>A dialog that closes over the home screen counts as a return as well; several in a row ask once.</summary>
    private const float MarksLast = 1;

    /// <summary>The last reply; none before the first.</summary>
    public LoadInfoVO? loadInfoVO;

    /// <summary>The next request may bring what the player has to look through, such as bosses and offers.</summary>
    private bool checkList = true;

    private bool isFirstLoad = true;

    private float marksTime;

    /// <summary>New home data is on its way, and will show the home screen anew.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>The beginner offer of the last reply, until its screen has dealt with it.</summary>
    public BeginnerOfferVO? beginnerVO { get; set; }

    /// <summary>Asks for all that the home screen shows; "loadInfoOk" brings it.</summary>
    public void loadInfo(bool forceload)
    {
        checkList |= forceload;
        var parameters = new Dictionary<string, string?> { ["checkList"] = checkList ? "1" : "0", ["firstLoad"] = isFirstLoad ? "1" : "0" };
        isFirstLoad = false;
        if (TutorialState.IsFirstStageOver)
            checkList = false;
        IsLoading = true;
        Ask<LoadInfoVO>("UserService.loadInfo", parameters, complteHandler, () => IsLoading = false, ServerErrorCode.UnlessSessionEnds(Refused));
    }

    /// <summary>
    /// Asks in the background what waits for the player who comes home, such as tasks done and gifts. "home_marks" says that it has come.
    /// </summary>
    public void RefreshMarks()
    {
        if (loadInfoVO == null || IsLoading || TutorialState.IsRunning || Clock.RealTime - marksTime < MarksLast)
            return;
        marksTime = Clock.RealTime;
        Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" }, inBackground: true, answered: reply =>
        {
            loadInfoVO.TakeMarks(reply);
            PlayerInfoProxy.Instance?.SetCurRegion(reply.cur_region);
            SendNotification(MARKS);
        });
    }

    /// <summary>The player has read the secretary's news. She goes on with the next at the next return.</summary>
    public void EndNews()
    {
        if (loadInfoVO is { newLevel: > 0 } risen)
        {
            Ask<BaseVO>("UserService.readLevelNews", new() { ["level"] = Utils.IntToString(risen.newLevel) }, inBackground: true);
            risen.newLevel = 0;
        }
        else if (loadInfoVO is { vipGift: > 0 } gifted)
        {
            Ask<BaseVO>("UserService.readVipNews", new() { ["gift"] = Utils.IntToString(gifted.vipGift) }, inBackground: true);
            gifted.vipGift = 0;
        }
    }

    /// <summary>Asks for the details of the subscription pack.</summary>
    public void GetSubscriptionPack() => Ask<HomePanelVO.SubPackInfoVO>(
        "SubscriptionPackService.get", [],
        reply => SendNotification(HomePanelMediator.GET_SUBSCRIPTION_PACK_INFO, reply));

    public void ClaimSubscriptionPack(int packId) => Ask<HomePanelVO.SubpackClaimVO>(
        "SubscriptionPackService.claim", new() { ["packId"] = Utils.IntToString(packId) },
        reply => SendNotification(HomePanelMediator.CLAIM_SUBSCRIPTION_PACK, reply));

    /// <summary>A gift was handed over; the next one comes in as many seconds as its record says, if there is one.</summary>
    public void WaitForGift(HomePanelVO.EventInfoVO? next)
    {
        if (loadInfoVO is not { } home)
            return;
        next?.countDown += (int)home.Elapsed;
        home.specialGift = next;
    }

    private void complteHandler(LoadInfoVO reply)
    {
        IsLoading = false;
        loadInfoVO = reply;
        beginnerVO = reply.beginOffer;
        if (PlayerInfoProxy.Instance is { } player)
        {
            player.UpdateQuestModeLockedFlag(reply.QuestModeLockedFlag == 1 ? AllModes : ModesOfAll);
            player.SetCurRegion(reply.cur_region);
        }

        reply.fixTime = marksTime = Clock.RealTime;
        if (reply.halloweenEvent is { } pumpkin && ProxyManager.GetProxy<HalloweenProxy>() is { } halloween)
            halloween.CostItemId = pumpkin.costItem;
        SendNotification(ApplicationFacade.LOAD_INFO_OK, reply);
    }

    /// <summary>Without the first reply there is no home screen to stay on.</summary>
    private void Refused(BaseVO refusal)
    {
        if (loadInfoVO == null)
            SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.OfRestart(Utils.IntToString(refusal.code)));
    }
}
