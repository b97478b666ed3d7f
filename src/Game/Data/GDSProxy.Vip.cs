namespace Game.Data;

/// <summary>What VIP levels give. In the lists entry 0 belongs to VIP level 1.</summary>
public partial class GDSProxy
{
    private const string BenefitColor = "[FFFA51]";

    public enum VIPState
    {
        Error = -1,
        Active = 0,
        Expired = 1,

        /// <summary>The player never had VIP.</summary>
        Disabled = 2,

        StateCount = 3,
    }

    /// <summary>The lowest VIP level with a benefit, 0 when none has it.</summary>
    public int getVIPLowLevel(IReadOnlyList<int> table) => LowestLevel(table, static value => value > 0);

    public int getEnhanceVipBonusLowLevel() => getVIPLowLevel(Tables.VIPCardEnhanceBonus!);

    public int getGuildBossDoubleExpLowLevel() => getVIPLowLevel(Tables.VIPDoubleGuildBossReward!);

    public int getVIPGVGDonationLimitLowLevel() => getVIPLowLevel(Tables.VIPGVGDonation!);

    // The fractions below take the VIP level - 1.

    public float GetIncreasementByVIPPer10000(int index, IReadOnlyList<int>? table) => VipEntry(table, index) / 10000f;

    public float GetIncreasementByVIPPer10000(int index, IReadOnlyList<float>? table) => VipEntry(table, index) / 10000f;

    public float GetIncreasementGVGDonationLimitByVIP(int index) => GetIncreasementByVIPPer10000(index, Tables.VIPGVGDonation);

    public float GetIncreasementBPByVIP(int index) => GetIncreasementByVIPPer10000(index, Tables.VIPBPIncreasement);

    public float GetIncreasementAPByVIP(int index) => GetIncreasementByVIPPer10000(index, Tables.VIPAPIncreasement);

    public float GetBPRecoverSpeedByVIP(int index) => GetIncreasementByVIPPer10000(index, Tables.VIPBPImproveRecovery);

    public float GetAPRecoverSpeedByVIP(int index) => GetIncreasementByVIPPer10000(index, Tables.VIPImproveRecovery);

    public VIPState GetVipState(PlayerInfo? player)
    {
        if (player == null)
        {
            Log.Error("Null PlayerInfo as input!");
            return VIPState.Error;
        }

        bool wasVip = player.VIPEXPOfLV > 0;
        if (player.VIPLeftSecs <= 0)
            return wasVip ? VIPState.Expired : VIPState.Disabled;
        if (wasVip)
            return VIPState.Active;

        Log.Error("Error VIP state!");
        return VIPState.Error;
    }

    /// <summary>What the player's VIP state means for a benefit that begins at <paramref name="lowLevel"/>.</summary>
    public string GetVIPStatusString(VIPState state, int lowLevel, int bonusValue, int VIPLV, string bonusKey, string unlockKey) => state switch
    {
        VIPState.Active when VIPLV >= lowLevel => DataStr.getString(bonusKey, [bonusValue]),
        VIPState.Active or VIPState.Disabled => DataStr.getString(unlockKey, [lowLevel]),
        VIPState.Expired => DataStr.getString("vip.chrome.expiredDuration"),
        _ => "",
    };

    public int GetVIPMoreDeck(int vipLevel) => VipEntry(tree?.VIPMoreDeck, vipLevel - 1);

    /// <summary>The extra decks of a VIP level, and of the next one where it gives any.</summary>
    public string GetVIPMoreDeckString(int vipLevel)
    {
        int decks = GetVIPMoreDeck(vipLevel);
        if (decks < 1)
            return DataStr.getString("chrome.card.desc.NotVip", LowestLevel(tree?.VIPMoreDeck, static value => value > 0));

        string text = Line("[00FF00]", vipLevel, decks);
        int nextDecks = GetVIPMoreDeck(vipLevel + 1);
        return nextDecks > 0 ? $"{text}\n{Line("[FF0000]", vipLevel + 1, nextDecks)}" : text;

        static string Line(string color, int level, int count) =>
            DataStr.getString("chrome.card.desc.IsVip", [$"{color}{level}[-]", count]);
    }

    public int GetGuildVipToggleLevel() => LowestLevel(Tables.VIPGuildBonus, static value => value != 0);

    public float GetGuildVipExtraRatio() => (tree?.VIPGGPExtra ?? 0) / 100f;

    /// <summary>The lowest VIP level with the monthly gift, out of reach when none has it.</summary>
    public int GetVipMonthlyGiftRequiredLevel() =>
        LowestLevel(Tables.VIPMonthlyGift, static value => value == 1) is > 0 and int level ? level : int.MaxValue;

    public bool IsVipMonthlyGiftEnabled(PlayerInfo? player) =>
        player != null && GetVipState(player) == VIPState.Active && player.VIPLV >= GetVipMonthlyGiftRequiredLevel();

    public bool IsVipFunctionEnabled(PlayerInfo? player, IReadOnlyList<int>? table) =>
        player != null && GetVipState(player) == VIPState.Active && VipEntry(table, player.VIPLV - 1) > 0;

    public bool IsVipRaiseTotalEnabled(PlayerInfo? player) => IsVipFunctionEnabled(player, tree?.VIPRaiseTotal);

    public bool IsVipImproveRecoveryEnabled(PlayerInfo? player) => IsVipFunctionEnabled(player, tree?.VIPImproveRecovery);

    public string GetVipRaiseTotalEnabledString() => BenefitColor;

    public string GetVipImproveRecoveryEnabledString() => BenefitColor;

    private static int LowestLevel(IReadOnlyList<int>? table, Func<int, bool> hasBenefit)
    {
        for (int i = 0; i < table?.Count; i++)
        {
            if (hasBenefit(table[i]))
                return i + 1;
        }

        return 0;
    }

    private static T VipEntry<T>(IReadOnlyList<T>? table, int index) where T : struct =>
        index >= 0 && index < table?.Count ? table[index] : default;
}
