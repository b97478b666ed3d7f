namespace Game.Home.HomeScreen;

/// <summary>The records of the home screen's events.</summary>
public static class HomePanelVO
{
    public sealed class EventInfoVO
    {
        public int eventType;

        /// <summary>Seconds from the reply's arrival until the event is over, or until a gift is claimed by itself.</summary>
        public int countDown;

        public int subtype;
    }

    /// <summary>The pumpkin on the home screen.</summary>
    public sealed class HalloweenEventVO
    {
        public int countDown;

        /// <summary>The item that pays for its offer.</summary>
        public int costItem;

        /// <summary>The real seconds since start at which this record was made.</summary>
        [NotOnWire] public int timeStamp = (int)Clock.RealTime;
    }

    public sealed class SubPackInfoVO : BaseVO
    {
        public List<SubpackVO>? info;
    }

    /// <summary>A subscription pack: bought once, claimed again and again.</summary>
    public sealed class SubpackVO
    {
        public int id;

        /// <summary>The product that buys the pack; below 1 when it is not for sale.</summary>
        public int pay;

        /// <summary>Seconds until the next claim.</summary>
        public int next;

        /// <summary>The claims left.</summary>
        public int leftTimes;

        /// <summary>1 while the subscription runs.</summary>
        public int active;

        public int finished;

        /// <summary>With this many claims left, the pack may be bought again.</summary>
        public int canBuy;

        /// <summary>Seconds that a waiting claim stays.</summary>
        public int claimExpire;

        public List<QuestRewardNewVO>? rewards;

        public bool IsActivated() => active == 1;

        public bool CanClaim() => IsActivated() && next <= 0 && leftTimes > 0;

        public bool CanBuyMore() => pay >= 1 && (!IsActivated() || canBuy >= leftTimes);
    }

    public sealed class SubpackClaimVO : BaseVO
    {
        public List<QuestRewardNewVO>? rewards;

        /// <summary>The new value of <see cref="LoadInfoVO.subPack"/>.</summary>
        public int subPack;
    }
}
