namespace Game.MiniGames.PrizeWheels;

public sealed class PrizeWheelConfigVO : BaseVO
{
    public ConfigProtocol? turntableConfig;

    /// <summary>What the next spin costs.</summary>
    public int spendGem;

    public sealed class ConfigProtocol
    {
        /// <summary>By segment: "range_weight".</summary>
        public List<string>? reward;

        public int baseSpendGems;
        public int multiple;

        private List<RewardItemConfig>? rewardExtra;

        [NotOnWire] public List<RewardItemConfig> RewardExtra => rewardExtra ??= [.. (reward ?? []).Select(RewardItemConfig.Parse)];
    }
}
