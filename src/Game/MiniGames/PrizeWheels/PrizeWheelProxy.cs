namespace Game.MiniGames.PrizeWheels;

[StartupModel(79)]
public sealed class PrizeWheelProxy : BaseModuleProxy
{
    public const string SPIN_REFUSED = "prize_wheel_spin_refused";
    public const string SPIN_LOST = "prize_wheel_spin_lost";

    private const float SpinSeconds = 20;

    private PrizeWheelConfigVO? wheel;

    /// <summary>Won, but not shown before the wheel has stopped.</summary>
    private PrizeWheelRewardVO? m_rewardData;

    public int CostGem => wheel?.spendGem ?? 0;

    public void ReqGetPrizeConfig() => Ask<PrizeWheelConfigVO>("TurntableService.turntableInfo", [], PrizeConfigHandler);

    public void ReqPlay()
    {
        SendNotification(ApplicationConstants.TOOL_BAR_PANEL_STOP_UPDATE_GEMS);
        Ask<PrizeWheelRewardVO>(
            "TurntableService.getWorldGems",
            [],
            PlayHandler,
            refused: _ => SendNotification(SPIN_REFUSED),
            noAnswer: () => SendNotification(SPIN_LOST),
            timeLimit: SpinSeconds,
            inBackground: true,
            isSentAgain: true);
    }

    public void ShowReward()
    {
        if (m_rewardData is not { } spin)
            return;
        m_rewardData = null;
        new GiftVO([new RewardBaseVO(GDS_TYPE.T_ITEM, SlotMachineProxy.gemId, spin.rewardWorldGem)]).Show("home.event.9");
    }

    public void Reload()
    {
        if (wheel != null)
            PrizeConfigHandler(wheel);
    }

    private void PrizeConfigHandler(PrizeWheelConfigVO reply)
    {
        wheel = reply;
        SendNotification(ApplicationConstants.PRIZE_WHEEL_UPDATE_PRIZE_CONFIG, reply);
    }

    private void PlayHandler(PrizeWheelRewardVO spin)
    {
        m_rewardData = spin;
        wheel?.spendGem = spin.spendGem;
        SendNotification(ApplicationConstants.PRIZE_WHEEL_RECIVED_REWARD, FoundPrizeIndex(spin.rewardType));
    }

    private int FoundPrizeIndex(int range) => wheel?.turntableConfig?.RewardExtra.FindIndex(segment => segment.range == range) ?? -1;
}
