namespace Game.MiniGames.Slots;

/// <summary>Talks to the slot machine, for its screen and for the shop's prize tab.</summary>
[StartupModel(62)]
public sealed class SlotMachineProxy() : Proxy(NAME)
{
    public const string NAME = "SlotMachineProxy";
    public const int ChipId = 10129;
    public const int gemId = 10158;

    private const int OtherGemId = 10130;
    private const string InfoAction = "SlotMachineService.getArticle";
    private const float DrawSeconds = 20;

    /// <summary>The last reply other than a draw's.</summary>
    public SlotMachineVO? MVo { get; private set; }

    public static bool IsSlotMachineGems(int itemId) => itemId is gemId or OtherGemId;

    public static bool SellsGems(ShopVO entry) => entry is ExchangeItemVO { reward.extra: { } goods } && IsSlotMachineGems(goods.subtype);

    public void GetSlotMachineServer(bool refresh)
    {
        if (refresh)
            UpdateInfoServer(isShop: false);
        else
            Ask<SlotMachineVO>(InfoAction, [], OnGetServerCallBack);
    }

    public void UpdateInfoServer(bool isShop) => Ask<SlotMachineVO>(InfoAction, [], reply => OnRefreshCallBack(reply, isShop, isBuyItem: false));

    public void SendRollStartMessage(int costCount) => Ask<SlotMachineVO>(
        "SlotMachineService.getLottery",
        new() { ["cost"] = Utils.IntToString(costCount) },
        RollEndCallBack,
        OnDrawFailed,
        timeLimit: DrawSeconds,
        inBackground: true,
        isSentAgain: true);

    /// <param name="jeton">Chips, or else gems.</param>
    /// <param name="ended">Runs first when the request has ended, in whichever way.</param>
    public void BuyJeton(int count, bool jeton, bool inShop, Action? ended = null)
    {
        var order = new Dictionary<string, string?>
        {
            ["type"] = jeton ? "chips" : "gems",
            ["itemId"] = Utils.IntToString(jeton ? ChipId : gemId),
            ["cost"] = Utils.IntToString(count),
        };
        Ask<SlotMachineVO>("SlotMachineService.buyitem", order, TakePurchase, ended);

        void TakePurchase(SlotMachineVO reply)
        {
            ended?.Invoke();
            OnRefreshCallBack(reply, inShop, isBuyItem: true);
        }
    }

    /// <summary>Opens the dialog that sells what is left of the chips allowance, or says that nothing is.</summary>
    public void OfferChips(SlotMachineVO machine, bool isShort, bool inShop)
    {
        if (machine.exchangeToJeton >= machine.maxExchangeToJetonCount)
        {
            ConfirmationExtension.Tell(isShort ? LocalizationKey.SLOTMACHINE_NOT_ENOUGH_JETON : LocalizationKey.SLOTMACHINE_EXCHANG_NOTIME);
            return;
        }

        SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(ChipId)
        {
            minBuyCount = 1,
            maxBuyCount = machine.maxExchangeToJetonCount - machine.exchangeToJeton,
            showMessage = Allowance(LocalizationKey.SLOTMACHINE_EXCHANG_TO_JETON, machine.exchangeToJeton, machine.maxExchangeToJetonCount),
            buyEvent = count => BuyJeton(count, jeton: true, inShop),
        });
    }

    public static string Allowance(string textKey, int used, int most) =>
        $"{DataStr.getString(textKey)} : {Utils.IntToString(used)} / {Utils.IntToString(most)}";

    /// <summary>Whether the machine is still open; tells the player when it isn't.</summary>
    public bool GetTimeCountDown()
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is not { } home)
            return false;
        if (Clock.RealTime <= home.fixTime + home.slotMachineCountDown)
            return true;
        ConfirmationExtension.Tell(LocalizationKey.SLOTMACHINE_TIMEUP);
        return false;
    }

    private void OnGetServerCallBack(SlotMachineVO reply)
    {
        MVo = reply;
        SendNotification(ApplicationFacade.MODULE_SLOTMACHINE_SHOW, reply);
    }

    private void OnRefreshCallBack(SlotMachineVO reply, bool inShop, bool isBuyItem)
    {
        MVo = reply;
        if (inShop)
            SendNotification(ApplicationFacade.MODUEL_SLOTMACHINE_SHOP, reply, isBuyItem.ToString());
        else
            SendNotification(ApplicationFacade.MODULE_SLOTMACHINE_REFRESH, reply);
    }

    private void RollEndCallBack(SlotMachineVO? reply) => SendNotification(ApplicationFacade.MODULE_SLOTMACHINE_RESULT, reply);

    private void OnDrawFailed()
    {
        RollEndCallBack(null);

        // The server may have drawn all the same.
        GetSlotMachineServer(refresh: true);
    }
}
