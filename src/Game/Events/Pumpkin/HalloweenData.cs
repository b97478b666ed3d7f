namespace Game.Events.Pumpkin;

/// <summary>The pumpkin's records.</summary>
public static class HalloweenData
{
    /// <summary>Something that the pumpkin says.</summary>
    public sealed class HalloweenItemVO
    {
        public const int Greeting = 1;
        public const int Exchange = 2;
        public const int Gift = 3;

        public int id;
        public int type;

        /// <summary>The festival items that an exchange takes.</summary>
        public int cost;

        public int weight;

        /// <summary>The key of a text in which {0} stands for the cost.</summary>
        public string text = "";
    }

    public sealed class GDS_HalloweenVO : BaseVO
    {
        public int version;
        public int toNextDay;

        /// <summary>Null in the place of an offer that is used up.</summary>
        public HalloweenItemVO?[]? list;
    }

    public sealed class ClaimSuccessVO : BaseVO
    {
        /// <summary>A list that replaces the client's.</summary>
        public GDS_HalloweenVO? syncGDS;

        public int cost;
        public RewardVO? rewards;

        /// <summary>The offer that is used up now; 0 for none.</summary>
        public int finished;
    }
}
