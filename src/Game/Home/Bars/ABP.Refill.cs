namespace Game.Home.Bars;

// Offers of refills, for all screens.
public partial class ABP
{
    private const string VipRuns = "[F9D001]";
    private const string VipRunOut = "[C8C8C8]";

    /// <summary>The time until the next point; in colour when VIP shortens it.</summary>
    public static string ComputeTimeString(int seconds)
    {
        string time = TimeRecoverLabel.FormatTime(seconds);
        var data = GDSProxy.Instance;
        return !PlayerSettingsProxy.IsNightmareQuest && data.IsVipImproveRecoveryEnabled(PlayerInfoProxy.GetPlayerInfo())
            ? data.GetVipImproveRecoveryEnabledString() + time + "[-]"
            : time;
    }

    /// <summary>Offers an item that refills stamina, or says that nothing is missing.</summary>
    /// <param name="canUseDirectly">The prompt uses the item itself; else it only asks.</param>
    /// <param name="forceConfirm">Ask even when the player has the item.</param>
    /// <param name="showFullError">Say it as the server would.</param>
    /// <param name="questMode">Whose stamina; by default the current mode's.</param>
    public static void TryToUseAPItem(
        bool canUseDirectly,
        bool forceConfirm = false,
        ConfirmCallback? callback = null,
        bool showFullError = false,
        QuestMode questMode = default) =>
        Offer(isAP: true, canUseDirectly, forceConfirm, callback, showFullError, questMode);

    /// <summary>The same for mana.</summary>
    public static void TryToUseBPItem(
        bool canUseDirectly,
        bool forceConfirm = false,
        ConfirmCallback? callback = null,
        bool showFullError = false,
        QuestMode questMode = default) =>
        Offer(isAP: false, canUseDirectly, forceConfirm, callback, showFullError, questMode);

    /// <summary>Offers a drink, or the purchase of one, to a player who lacks the stamina or mana for a price.</summary>
    public static void OfferRefill(bool isAP, int price, QuestMode mode, ConfirmCallback? callback = null) =>
        RefillFor(isAP, price, mode, callback).Ask();

    /// <summary>The same before a battle. A player without a flask only buys some, and the callback doesn't hear of it.</summary>
    /// <param name="atOnce">Drink without asking.</param>
    public static void OfferFlask(int price, QuestMode mode, bool atOnce, ConfirmCallback? callback)
    {
        var request = RefillFor(isAP: false, price, mode, callback);
        request.bForceConfirm_fixed = atOnce;
        if (ItemProxy.IsItemEnough(request.itemID, 1, reason: WhatIsMissing(isAP: false, price, mode)))
            request.Ask();
    }

    /// <summary>Says that stamina or mana is full, and what VIP adds to it.</summary>
    public static void ShowConfirmation(bool isAP) => ShowConfirmation(isAP, PlayerSettingsProxy.crtQuestMode);

    private static UseItemConfirmationVO RefillFor(bool isAP, int price, QuestMode mode, ConfirmCallback? callback)
    {
        int drink = ItemFor(isAP, mode);
        string stock = DataStr.getString("chrome.refill.stock", CommonProxyProvider.ItemProxy?.GetItemCount(drink) ?? 0);
        return new UseItemConfirmationVO("", drink, 1, bItemCanUse: true, callback, UseItemType.NormalType)
        {
            contentText = WhatIsMissing(isAP, price, mode) + " " + stock,
        };
    }

    private static string WhatIsMissing(bool isAP, int price, QuestMode mode)
    {
        string key = (isAP, mode) switch
        {
            (true, QuestMode.EQM_Nightmare) => "chrome.vigor.short",
            (false, QuestMode.EQM_Nightmare) => "chrome.spirit.short",
            (true, _) => "chrome.stamina.short",
            (false, _) => "chrome.mana.short",
        };
        return DataStr.getString(key, price, PointsOf(isAP, mode, PlayerInfoProxy.GetPlayerInfo()!).Points);
    }

    private static RecoveringPoints PointsOf(bool isAP, QuestMode mode, PlayerInfo player) =>
        isAP ? RecoveringPoints.StaminaOf(player, mode) : RecoveringPoints.ManaOf(player, mode);

    private static void Offer(
        bool isAP, bool canUseDirectly, bool forceConfirm, ConfirmCallback? callback, bool showFullError, QuestMode questMode)
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        var mode = ModeFor(questMode);
        var points = PointsOf(isAP, mode, player);
        bool isClosed = questMode == QuestMode.EQM_Nightmare && !IsOpen(questMode);
        if (!points.IsFull && !isClosed)
        {
            var request = new UseItemConfirmationVO("", ItemFor(isAP, mode), 1, canUseDirectly, callback, UseItemType.NormalType)
            {
                bForceConfirm = forceConfirm,
            };
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_USE_ITEM_PROMPT, request);
        }
        else if (showFullError)
        {
            ConfirmationExtension.Tell(isClosed ? "nightmare.mode.locked" : isAP ? "error.10154" : "error.10155");
        }
        else
        {
            ShowConfirmation(isAP, mode);
        }

        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }

    private static void ShowConfirmation(bool isAP, QuestMode mode)
    {
        string text = DataStr.getString((isAP, mode) switch
        {
            (true, QuestMode.EQM_Nightmare) => "chrome.vigor.confirmation",
            (false, QuestMode.EQM_Nightmare) => "chrome.spirit.confirmation",
            (true, _) => "chrome.stamina.confirmation",
            (false, _) => "chrome.mana.confirmation",
        });
        if (mode != QuestMode.EQM_Nightmare && PlayerInfoProxy.GetPlayerInfo() is { VIPLV: > 0 } player
            && ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP))
            text += "\n" + TextOfVip(isAP, player);
        ConfirmationExtension.TellText(text);
    }

    private static string TextOfVip(bool isAP, PlayerInfo player)
    {
        var data = GDSProxy.Instance;
        int entry = player.VIPLV - 1;
        // Decimals, or a bonus of 0.1 on 110 would round up to one point too many.
        decimal increase = (decimal)(isAP ? data.GetIncreasementAPByVIP(entry) : data.GetIncreasementBPByVIP(entry));
        decimal speed = (decimal)(isAP ? data.GetAPRecoverSpeedByVIP(entry) : data.GetBPRecoverSpeedByVIP(entry));
        int extra = (int)Math.Ceiling(increase * (isAP ? player.maxAP : player.maxBP) / (increase + 1));
        return (player.VIPLeftSecs < 1 ? VipRunOut : VipRuns)
            + DataStr.getString("vip.staminaMana.text.tips", player.VIPLV, extra, (float)(speed * 100));
    }

    private static QuestMode ModeFor(QuestMode asked) =>
        asked == QuestMode.EQM_Undefined ? PlayerSettingsProxy.crtQuestMode
        : ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_QUEST_MODE_NIGHTMARE) ? asked
        : QuestMode.EQM_Normal;

    private static bool IsOpen(QuestMode mode) =>
        PlayerInfoProxy.Instance?.IsQuestModeLocked(mode) == false;

    private static int ItemFor(bool isAP, QuestMode mode) => (isAP, mode) switch
    {
        (true, QuestMode.EQM_Nightmare) => UseItemConfirmationVO.napItemID,
        (false, QuestMode.EQM_Nightmare) => UseItemConfirmationVO.nbpItemID,
        (true, _) => UseItemConfirmationVO.apItemID,
        (false, _) => UseItemConfirmationVO.bpItemID,
    };
}
