namespace Game.Events.DailyChests;

/// <summary>The records of the daily chest.</summary>
public static class DailyChest
{
    public sealed class DailyChestItemVO
    {
        public const int CHEST_NOT_DAY = 0;
        public const int CHEST_OPENING = 1;
        public const int CHEST_CAN_OPEN = 2;

        public int id;

        /// <summary>Its price without a free chance.</summary>
        public int gems;

        public int itemId;
        public int status;

        public bool AlreadyOpened => status == CHEST_OPENING;
    }

    public sealed class DailyChestVO : BaseVO
    {
        public DailyChestItemVO[]? chests;

        /// <summary>Sent from 1; the proxy makes it an index into <see cref="chests"/>.</summary>
        public int todayId;

        public int bottom;

        /// <summary>The paid chests until the next free one.</summary>
        public int toFree;

        public bool IsFreeChance => toFree == 0;
    }

    public sealed class ClaimVO : BaseVO
    {
        public int toFree;
        public List<RewardBaseVO>? rewards;
    }
}
