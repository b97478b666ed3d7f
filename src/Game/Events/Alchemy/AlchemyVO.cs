namespace Game.Events.Alchemy;

/// <summary>The records of the hut.</summary>
public static class AlchemyVO
{
    public sealed class EntranceVO : BaseVO
    {
        /// <summary>The recipes, in the order of the rows.</summary>
        public Dictionary<string, FormulaVO> config = [];

        public PlayerItemVO? allMagicCabinIdItemCard;
    }

    public sealed class FormulaVO
    {
        public int synthetizeId;
        public string? sourceItem;
        public string? synthetizeItem;

        /// <summary>0 for no limit; likewise the total.</summary>
        public int dailyTimes;

        public int totalNumber;
        public int leftTimes;
        public int leftTotalTimes;

        public List<BaseItemVO> SourceItems => field ??= ItemHelper.ConvertToBaseItemVoArray(sourceItem) ?? [];

        public List<BaseItemVO> ProductItems => field ??= ItemHelper.ConvertToBaseItemVoArray(synthetizeItem) ?? [];
    }

    /// <summary>The player's stock of the materials.</summary>
    public sealed class PlayerItemVO
    {
        public Dictionary<string, int>? items;

        /// <summary>By base id, an underscore and the form.</summary>
        public Dictionary<string, int>? cards;
    }

    public sealed class AlchemyResultVO : BaseRewardsVO
    {
        public ConfigWrapper? config;

        public EntranceVO? ConvertToEntranceVO() =>
            config == null ? null : new EntranceVO { config = config.config, allMagicCabinIdItemCard = config.allMagicCabinIdItemCard };

        public sealed class ConfigWrapper
        {
            public Dictionary<string, FormulaVO> config = [];
            public PlayerItemVO? allMagicCabinIdItemCard;
        }
    }
}
