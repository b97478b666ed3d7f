namespace Game.Vip.Wheel;

/// <summary>The way to the wheel: a glimpse of its prizes, the marked card and the cost of a turn.</summary>
public sealed class VIPSummon : Component
{
    private const int Token = 105;
    private const string TokenCost = "item:105";
    private const float ShiftSeconds = 0.6f;
    private const float ShiftWay = 330;

    /// <summary>Holds the prizes on show, and those that slide in beside them.</summary>
    public ViewObject ItemPanel = null!;

    public List<ItemIcon> ItemIcons = [];
    public ViewObject ItemPanelSide = null!;
    public List<ItemIcon> ItemIconsSide = [];
    public TargetBlock targetGachaObj = null!;
    public Sprite costIcon = null!;
    public Label costAmount = null!;
    public ItemIcon costTextureIcon = null!;
    public Label heldLabel = null!;
    public PictureButton SummonBtn = null!;

    private VIPGachaVO? data;
    private SummonCost? cost;
    private bool CanChangeCard = true;

    /// <summary>The player holds what a turn costs.</summary>
    public bool isCanSummon => cost is not { IsShort: true };

    /// <summary>The player has too few gems: a press opens the gem shop.</summary>
    public bool openPayment => cost is { IsShort: true, IsGems: true };

    private List<QuestRewardNewVO> Prizes => data?.SummonPack?.items ?? [];

    public void SetContent(VIPGachaVO wheel)
    {
        data = wheel;
        var offer = wheel.VipGacha;
        targetGachaObj.SetActive(offer is { targetable: true });
        if (offer != null)
        {
            offer.isInVipGacha = true;
            targetGachaObj.SetContent(offer);
        }

        Tween.StopAll(ItemPanel);
        Settle(Dice.Shared.Next(Prizes.Count));
        UpdateCost(offer);
    }

    protected override void Created()
    {
        this.FollowMeans(() => UpdateCost(data?.VipGacha));
        // It may run out while the screen is open.
        Follow(static () => PlayerInfoProxy.GetPlayerInfo() is { VIPLeftSecs: >= 1 }, _ => UpdateCost(data?.VipGacha));
    }

    private void UpdateCost(GachaItemVO? offer)
    {
        cost = offer?.cost is [var option, ..] ? SummonCost.Of(option) : null;
        costIcon.SetActive(false);
        costAmount.SetActive(false);
        costTextureIcon.SetActive(offer == null);
        if (offer == null)
            costTextureIcon.ShowItem(Token);
        cost?.Show(costIcon, costAmount, costTextureIcon);

        bool lacksTime = cost?.Kind == TokenCost && PlayerInfoProxy.GetPlayerInfo() is not { VIPLeftSecs: >= 1 };
        SummonBtn.isEnabled = offer != null && !lacksTime;
        heldLabel.Text = lacksTime
            ? DataStr.getString("vip.summon.text.needsTime")
            : DataStr.getString("vip.summon.text.held", PlayerInfoProxy.Instance?.GetResourceByName(cost?.Type ?? TokenCost) ?? 0);
    }

    /// <param name="direction">-1 to the left, 1 to the right.</param>
    private void shiftReward(int direction)
    {
        if (!CanChangeCard || Prizes.Count == 0)
            return;

        CanChangeCard = false;
        int start = Dice.Shared.Next(Prizes.Count);
        SoundHelper.PlaySFX(direction < 0 ? SoundName.VIP_GACHA_CARD_LEFT : SoundName.VIP_GACHA_CARD_RIGHT);
        ItemPanelSide.LocalPosition = new Vector3(-direction * ShiftWay, 0, 0);
        ItemPanelSide.Active = true;
        Fill(ItemIconsSide, start);
        Tween.Move(ItemPanel, new Vector3(direction * ShiftWay, 0, 0), ShiftSeconds).OnDone(() => Settle(start));
    }

    private void Settle(int start)
    {
        ItemPanel.LocalPosition = Vector3.Zero;
        ItemPanelSide.Active = false;
        Fill(ItemIcons, start);
        CanChangeCard = true;
    }

    private void Fill(List<ItemIcon> icons, int start)
    {
        for (int i = 0; i < icons.Count; i++)
            icons[i].Show(Prizes.Count == 0 ? null : Prizes[(start + i) % Prizes.Count]);
    }

    private void OnSummon()
    {
        if (data?.VipGacha is not { } offer)
            return;

        if (isCanSummon)
        {
            VIPProxy.Instance.SetSummonId(offer.gachaId, offer.TargetId);
            Send(ApplicationFacade.MODULE_VIP_SUMMON_DIAL, new VipSummonDialVO(data.SummonPack, data.RetryInfo));
        }
        else if (openPayment)
        {
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
        }
        else
        {
            SummonCost.TellMissing(cost!.Kind);
        }
    }

    private void OnSummonHistory() => VIPProxy.Instance.VipSummonHistory();

    private void OnSummonHelp() => Send(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, "fte_command_vip_gacha_summon_help");

    private static void Send(string notification, object? body) => ApplicationFacade.Instance.SendNotification(notification, body);
}
