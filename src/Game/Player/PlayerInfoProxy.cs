namespace Game.Player;

/// <summary>The player's own record, renewed by replies.</summary>
[StartupModel(17)]
public partial class PlayerInfoProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerInfoProxy";

    /// <summary>A record that came with a new level, until a screen has shown it.</summary>
    private PlayerInfo? levelUpEventData;

    private bool vipLevelup;

    /// <summary>The open quest modes, a bit each; none before the home screen's data is there.</summary>
    private int QuestModeLockedFlag;

    /// <summary>
    /// The current record; null until the first reply with one. It is replaced whole, so whoever keeps an older one goes on
    /// reading that.
    /// </summary>
    public PlayerInfo? data
    {
        get => Data as PlayerInfo;
        set
        {
            if (value != null)
                Take(value);
        }
    }

    /// <summary>The new player's reward of the day can be had.</summary>
    public bool IsDailyRewardActive { get; private set; }

    public int cur_region { get; private set; }

    public static PlayerInfo? GetPlayerInfo() => ProxyManager.GetProxy<PlayerInfoProxy>()?.data;

    /// <summary>The VIP level while VIP time runs, else 0.</summary>
    public int GetVipLevel() =>
        ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) && data is { VIPLeftSecs: > 0 } ? data.VIPLV : 0;

    public bool IsQuestModeLocked(QuestMode mode) => (QuestModeLockedFlag & (1 << (int)mode)) == 0;

    public void UpdateQuestModeLockedFlag(int flag) => QuestModeLockedFlag = flag;

    public void SetCurRegion(int region) => cur_region = region;

    /// <summary>The seconds that the monthly card still runs.</summary>
    public int SecondsLeftByMonthVIP() =>
        data is { } player ? Math.Max(player.monthEndSec - (int)Math.Max(Clock.RealTime - player.fixData.updateTime, 0), 0) : 0;

    /// <summary>Shows a new level, once. False when there is none to show.</summary>
    public bool LevelUpEventProcess()
    {
        if (levelUpEventData is not { } player)
            return false;
        levelUpEventData = null;
        SendNotification(ApplicationFacade.MODULE_LEVEL_UP_ANIM, player);
        return true;
    }

    /// <summary>Shows a new VIP level, again and again until <see cref="VIPLevelUpOK"/>.</summary>
    public void VIPLevelUpEventProcess()
    {
        if (!vipLevelup)
            return;
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, true);
        SendNotification(ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM);
    }

    public void VIPLevelUpOK() => vipLevelup = false;

    private void Take(PlayerInfo player)
    {
        // The first record says how things are, not that they have changed.
        if (data is { } before)
        {
            if (player.levelup != null)
                levelUpEventData = player;
            if (before.VIPLV < player.VIPLV)
            {
                vipLevelup = true;
                VIPLevelUpEventProcess();
            }
        }

        ApplicationVO.playerId = player.uid;
        player.fixData.updateTime = Clock.RealTime;
        Data = player;
        IsDailyRewardActive = player.newPlayerDaily != null;
    }
}
