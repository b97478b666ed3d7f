using System.Collections;

namespace Game.MiniGames.Slots;

/// <summary>The slot machine: the lever starts three reels, which stop one after another at what the server has drawn.</summary>
[StartupView(141, ApplicationFacade.MODULE_SLOTMACHINE, KeepsDepth = true)]
public sealed class SlotMachineView : Component
{
    private const string Background = "slotmachine_background2";
    public const int MostBet = 1_000_000;
    public const int BetStep = 100;
    private const int CountUpFrames = 10;
    private const float StopDelay = 0.5f;
    private const float TipDelay = 3;

    public Label lastWin = null!;
    public Label boundChips = null!;
    public Label chips = null!;
    public ViewObject tipArrow = null!;
    public ViewObject mainPage = null!;
    public ViewObject rulesPage = null!;
    public RockerController rocker = null!;
    public ItemFlyControl shower = null!;
    public NumberAdjustmentController totalBetNumber = null!;
    public HistoryRecord historyRecord = null!;
    public PrizeController prize = null!;
    public SlotMachineAnimController animController = null!;
    public List<BoxItem> arr_boxItems = [];
    public List<OTA_Texture> downloads = [];

    [SetByCode] public Action<int>? OnRollStartEvent;

    /// <summary>Whether the machine is open.</summary>
    [SetByCode] public Func<bool>? OnCheckRollEvent;

    /// <summary>Also says whether the player is short of chips.</summary>
    [SetByCode] public Action<SlotMachineVO, bool>? OnChipsWanted;

    private SlotMachineVO? mVO;
    private SlotMachineRewards? rollResult;
    private (int Bound, int Ordinary) chipsBeforeRoll;

    public enum RollState
    {
        STANDBY,
        IN_ROLL,
    }

    public RollState rollState { get; private set; }

    private int Bet => totalBetNumber.CurrentValue;

    public void SetContent(SlotMachineVO machine, List<ExchangeItemVO>? prizes)
    {
        mVO = machine;
        var config = machine.SlotMachineConfig;
        foreach (var (reel, order) in arr_boxItems.Zip([config?.order1, config?.order2, config?.order3]))
            reel.SetOrder(order ?? []);
        prize.SetPrizeItemContent(prizes);
        ResetData();
    }

    public void Refresh(SlotMachineVO machine, bool updateLabels)
    {
        machine.minCost = mVO?.minCost ?? machine.minCost;
        mVO = machine;
        if (updateLabels)
            ShowChips();
    }

    public void RefreshPictures()
    {
        MainContainer.SetOTABackground(Background);
        downloads.ForEach(picture => picture.SetSelf());
    }

    /// <param name="draw">Null when the draw has failed: the bet comes back, and the reels stop between symbols.</param>
    public void StopRoll(SlotMachineVO? draw)
    {
        rollResult = draw?.SlotMachineRewards;
        bool isRolling = rollState == RollState.IN_ROLL;
        if (draw != null)
            Refresh(draw, updateLabels: !isRolling);
        else if (mVO != null)
            (mVO.bindJeton, mVO.normalJeton) = chipsBeforeRoll;
        if (!isRolling)
            return;

        foreach ((int place, var reel) in arr_boxItems.Index())
            reel.SetResult(rollResult?.reward?.ElementAtOrDefault(place));
        CallLater(ReleaseFirstReel, StopDelay);
    }

    protected override void Created()
    {
        foreach ((int place, var reel) in arr_boxItems.Index())
        {
            reel.BoxIndex = place + 1;
            reel.RollStopEvent += OnBoxItemStop;
        }

        arr_boxItems[^1].OnRollEndEvent += OnRollEnd;
        rocker.OnRockerRoll += _ => Roll();
        lastWin.Text = "";
    }

    protected override void Enabled()
    {
        ResetData();
        tipArrow.Active = false;
        CallLater(ShowTip, TipDelay);
        EscapeResponseManager.RegisterResponse(Object, nameof(OnHomeClick));
    }

    protected override void Disabled()
    {
        ShowLastWin();
        OnRollEnd(forced: true);
        EscapeResponseManager.UnRegisterResponse(Object);
    }

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    private void ResetData()
    {
        if (mVO == null)
            return;
        rollState = RollState.STANDBY;
        totalBetNumber.Min = mVO.minCost;
        totalBetNumber.Max = MostBet;
        totalBetNumber.Step = BetStep;
        totalBetNumber.ResetValue();
        ShowChips();
        historyRecord.ResetRecord(mVO.history ?? []);
        ShowContent(main: true);
    }

    private void ShowContent(bool main)
    {
        mainPage.Active = main;
        rulesPage.Active = !main;
        if (main)
            MainContainer.HideSideBar(bHideBuyMore: false);
        else
            MainContainer.MoveUpSideBar(ApplicationFacade.MODULE_SLOTMACHINE);
    }

    private void ShowChips()
    {
        Utils.SetLabel(boundChips, mVO?.bindJeton ?? 0);
        Utils.SetLabel(chips, mVO?.normalJeton ?? 0);
    }

    /// <summary>Its count-up may have been ended half way.</summary>
    private void ShowLastWin()
    {
        if (rollResult is { rewardJeton: not 0 })
            Utils.SetLabel(lastWin, rollResult.rewardJeton);
    }

    private void ShowTip() => tipArrow.Active = rollState == RollState.STANDBY;

    private void Roll()
    {
        StopRoutines();
        if (rollState != RollState.STANDBY || mVO is not { } machine)
            return;
        ShowLastWin();
        if ((long)machine.bindJeton + machine.normalJeton < Bet)
        {
            OnChipsWanted?.Invoke(machine, true);
            return;
        }

        if (OnCheckRollEvent?.Invoke() != true)
            return;

        SoundHelper.PlaySFX(SoundName.SLOTMACHINE_ROLL);
        rollState = RollState.IN_ROLL;
        tipArrow.Active = false;
        animController.PlayAnim(true);
        chipsBeforeRoll = (machine.bindJeton, machine.normalJeton);
        OnRollStartEvent?.Invoke(Bet);
        arr_boxItems.ForEach(reel => reel.Roll());
        totalBetNumber.SetPlusEnable(false);
        totalBetNumber.SetMinusEnable(false);

        int bound = Math.Min(Bet, machine.bindJeton);
        machine.bindJeton -= bound;
        machine.normalJeton -= Bet - bound;
        ShowChips();
    }

    private void ReleaseFirstReel()
    {
        animController.PlayAnim(false);
        arr_boxItems[0].WaitForResult = false;
    }

    // Reels are numbered from 1, so a reel's number is the next one's place.
    private void OnBoxItemStop(int index) => arr_boxItems.ElementAtOrDefault(index)?.WaitForResult = false;

    private void OnRollEnd(bool forced)
    {
        if (rollState == RollState.STANDBY)
            return;
        rollState = RollState.STANDBY;
        CancelCall(ReleaseFirstReel);
        SoundHelper.StopSFX(SoundName.SLOTMACHINE_ROLL);
        totalBetNumber.SetCurrent(Bet);
        ShowChips();
        CallLater(ShowTip, TipDelay);
        if (forced)
            animController.ResetAnimation();
        else if (rollResult == null)
            historyRecord.ResetRecord(mVO?.history ?? []);
        else
            ShowResult(rollResult.rate);
    }

    private void ShowResult(int rate)
    {
        historyRecord.UpdateRecord(rate > 0);
        if (rate > 0)
            StartRoutine(CountUp(rate * Bet));
        if (shower.ShowRewardItemFly(rate, chips.Position, () => animController.ShowBoxLightEffect(false)))
            animController.ShowBoxLightEffect(true);
    }

    private IEnumerator CountUp(int total)
    {
        for (int shown = 0; shown <= total; shown += Math.Max(1, total / CountUpFrames))
        {
            Utils.SetLabel(lastWin, shown);
            yield return null;
        }

        Utils.SetLabel(lastWin, total);
    }

    private void OnJetonClick()
    {
        if (mVO != null && OnCheckRollEvent?.Invoke() == true)
            OnChipsWanted?.Invoke(mVO, false);
    }

    private void OnRulesClick()
    {
        ShowContent(main: false);

        // Hidden reels stop without reporting it.
        OnRollEnd(forced: true);
    }

    private void OnHomeClick()
    {
        string? top = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();
        if (top == ApplicationFacade.MODULE_ACHIEVEMENT)
            Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        else if (top != ApplicationFacade.MODULE_CARD_BROWSER)
            Send(ApplicationFacade.MENU_OPTION_GO_HOME);
    }

    private void OnPrizeItemClick()
    {
        ShopView.openIdx = ShopIndex.SlotMachine;
        CommonProxyProvider.ItemProxy?.GetShopList();
    }
}
