using System.Globalization;

namespace Game.Player;

// Whether the player has enough of something, and what is offered when they haven't.
public partial class PlayerInfoProxy
{
    private const float CardFullIgnoreSeconds = 180;

    /// <summary>When the player last waved away the warning of a full collection; 0 for never.</summary>
    private float LastCardFullWarningIgnoreTime;

    public bool IsCardFullWarningIgnored =>
        LastCardFullWarningIgnoreTime > 0 && Clock.RealTime - LastCardFullWarningIgnoreTime < CardFullIgnoreSeconds;

    /// <summary>How much the player has of a currency such as "gems" or "item:4"; 0 of an unknown one.</summary>
    public int GetResourceByName(string? name)
    {
        if (name != null && name.StartsWith(StringCommon.ITEM_TAG, StringComparison.Ordinal))
            return int.TryParse(name.AsSpan(StringCommon.ITEM_TAG.Length), CultureInfo.InvariantCulture, out int itemId) ? CountOf(itemId) : 0;
        return data is { } player ? Currency.Named(name)?.HeldBy(player) ?? 0 : 0;
    }

    /// <summary>How much the player has of what a price is paid with. Cards never count.</summary>
    public int GetResourceByItemCost(ItemCost? cost) => cost?.type switch
    {
        ItemCostType.Normal => GetResourceByName(cost.costTag),
        ItemCostType.Item => CountOf(cost.costId),
        _ => 0,
    };

    /// <param name="needShowPayment">Open the gem shop when they are too few.</param>
    /// <param name="gemsType">"gems", or "global_gems" where the realm's own don't count.</param>
    public bool HaveEnoughGems(long count, bool needShowPayment = true, string gemsType = "gems")
    {
        bool isEnough = GetResourceByName(gemsType) >= count;
        if (!isEnough && needShowPayment)
            SendNotification(ApplicationFacade.MODULE_BUY_GEMS);
        return isEnough;
    }

    /// <summary>Whether there is this much stamina in the current quest mode; else a refill is offered. Nothing is spent.</summary>
    public bool PreUseAP(int num)
    {
        if (data is not { } player)
            return false;
        if (player.APFromQuestMode >= num)
            return true;
        ABP.OfferRefill(isAP: true, num, PlayerSettingsProxy.crtQuestMode);
        return false;
    }

    public void PreUseGVGMaterial() =>
        new UseItemConfirmationVO("", UseItemConfirmationVO.gvgMaterialId, 1, bItemCanUse: true, null, UseItemType.NormalType).Ask();

    /// <summary>Whether an item of this kind would be wasted.</summary>
    public bool IsItemFull(string? type) => data is { } player && type switch
    {
        "AP" => RecoveringPoints.StaminaOf(player, QuestMode.EQM_Normal).IsFull,
        "BP" => RecoveringPoints.ManaOf(player, QuestMode.EQM_Normal).IsFull,
        _ => false,
    };

    public string GetItemFullStringKey(string? type) => type switch
    {
        "AP" => "chrome.stamina.confirmation",
        "BP" => "chrome.mana.confirmation",
        _ => type + " miss string of full!",
    };

    /// <summary>Whether this many more cards would find no room.</summary>
    public bool IsCardFull(int addCardNum = 0) => data is { } player && player.maxCard < player.curCard + addCardNum;

    /// <summary>Whether to warn of a full collection.</summary>
    public bool WarnCardFull(bool bCanBeIgnored, int addCardNum = 0) => IsCardFull(addCardNum) && !(bCanBeIgnored && IsCardFullWarningIgnored);

    public void StartCardFullWarningIgnore() => LastCardFullWarningIgnoreTime = Clock.RealTime;

    public void ResetCardFullWarningTimer() => LastCardFullWarningIgnoreTime = 0;

    private static int CountOf(int itemId) => CommonProxyProvider.ItemProxy?.GetItemCount(itemId) ?? 0;
}
