namespace Game.Player;

/// <summary>The player's own record, renewed by replies.</summary>
[StartupModel(17)]
public sealed partial class PlayerInfoProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerInfoProxy";

    /// <summary>A record that came with a new level, until a screen has shown it.</summary>
    private PlayerInfo? levelUpEventData;

    /// <summary>The open quest modes, a bit each; the player's record tells of the nightmare as soon as it opens.</summary>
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

    public int cur_map { get; private set; }

    /// <summary>-1 without a record.</summary>
    public int PlayerLevel => data?.level ?? -1;

    /// <summary>Null until the start-up has made the models.</summary>
    public static PlayerInfoProxy? Instance => ProxyManager.GetProxy<PlayerInfoProxy>();

    /// <summary>The player's uid as a number; 0 without a record.</summary>
    public static int OwnUid => Utils.NumberOf(GetPlayerInfo()?.uid) ?? 0;

    public static PlayerInfo? GetPlayerInfo() => Instance?.data;

    public static bool IsQuestModeLocked(QuestMode mode, int flag) => (flag & (1 << (int)mode)) == 0;

    /// <summary>The VIP level while VIP time runs, else 0.</summary>
    public int GetVipLevel() =>
        ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) && data is { VIPLeftSecs: > 0 } ? data.VIPLV : 0;

    public bool IsQuestModeLocked(QuestMode mode) => IsQuestModeLocked(mode, QuestModeLockedFlag);

    public void UpdateQuestModeLockedFlag(int flag) => QuestModeLockedFlag = flag;

    public void SetCurRegion(int region) => cur_region = region;

    public void SetCurMap(int map) => cur_map = map;

    public int GetCurMap() => cur_map;

    /// <summary>"50/200": the experience within the level, of this player or another.</summary>
    public string GetExpStringDesc(PlayerInfo? info = null) => (info ?? data) is { } player
        ? $"{Utils.IntToString(player.exp - player.lastExp)}/{Utils.IntToString(player.nextExp - player.lastExp)}"
        : "";

    /// <summary>The same as a share, at most 1.</summary>
    public float GetExpBarScale(PlayerInfo? info = null) => (info ?? data) switch
    {
        null => 0,
        var player when player.nextExp == player.lastExp => 1,
        var player => Math.Min((float)(player.exp - player.lastExp) / (player.nextExp - player.lastExp), 1),
    };

    /// <summary>
    /// Shows a new level, once. False when there is none to show. For the screen that brought it, at the end of what it has to tell; a
    /// level that no screen celebrates is celebrated at home.
    /// </summary>
    public bool LevelUpEventProcess()
    {
        if (levelUpEventData is not { } player)
            return false;
        levelUpEventData = null;
        SendNotification(ApplicationFacade.MODULE_LEVEL_UP_ANIM, player);
        return true;
    }

    private void Take(PlayerInfo player)
    {
        // The first record says how things are, not that they have changed.
        var before = data;
        if (before != null && player.levelup != null)
        {
            levelUpEventData = player;
            PopUpQueue.Add(PopUp.LevelUp, () => LevelUpEventProcess());
            SocialEventLogger.logEvent("VIP_exp", 1, new() { ["uid"] = before.uid, ["VIPxp"] = (int)before.VIPEXP_RAW });
        }

        ApplicationVO.playerId = player.uid;
        player.fixData.updateTime = Clock.RealTime;
        Data = player;
        if (player.nightmareOpen)
            QuestModeLockedFlag |= 1 << (int)QuestMode.EQM_Nightmare;
        if (player.nightmareOpen && before is { nightmareOpen: false })
            PlayerSettingsProxy.ForgetNightmare();
        IsDailyRewardActive = player.newPlayerDaily != null;
        if (before != null && (before.gems, before.worldgems) != (player.gems, player.worldgems))
            EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS(
                "Recharge", new() { ["old_gems"] = before.gems, ["old_worldgems"] = before.worldgems });

        if (before?.VIPLV < player.VIPLV)
        {
            SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, true);
            PopUpQueue.Add(PopUp.VipLevelUp, () => SendNotification(ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM), ApplicationFacade.MODULE_VIP);
        }
    }
}
