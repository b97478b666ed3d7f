namespace Game.Home;

/// <summary>
/// What the home screen shows. Answers "UserService.loadInfo". All countdowns are seconds from <see cref="fixTime"/> on.
/// </summary>
public sealed class LoadInfoVO : BaseVO
{
    public List<BossItemVO>? bossList;
    public BeginnerOfferVO? beginOffer;
    public RewardInterVO? loginRewards;
    public int available_minigame;
    public int inviteCodeState;
    public bool isShowTreasury;

    /// <summary>An offer to show by itself; 0 for none.</summary>
    public int userOffer;

    public List<int>? hasOffer;
    public long gvgBeginCountDown;

    /// <summary>0 while no guild war is fought.</summary>
    public long gvgEndCountDown;

    /// <summary>Minutes between adverts; below 0 for no adverts.</summary>
    public int interval_time = -1;

    public int LeaderboardLimitedLV;

    /// <summary>Changes when the exchange shop does.</summary>
    public int exchangeshopTimestep;

    public bool haveNewAchievement;

    /// <summary>1 when the nightmare mode is open.</summary>
    public int QuestModeLockedFlag;

    public int cur_region;

    /// <summary>The real seconds since start at which the reply arrived.</summary>
    [NotOnWire] public float fixTime;

    public FestivalInfo? festival_info;
    public MiniGameInfo? miniGame;
    public QuestMapVO? questActivity;
    public int slotMachineStartTime;
    public int slotMachineCountDown;
    public int auctionCountdown;
    public int gachaStormStartCountdown;
    public int gachaStormEndCountdown;

    /// <summary>1 when unlocking a card takes hours.</summary>
    public int isCardDelayUnlock;

    public int sec2GvgDeploy;
    public int sec2GvgBattle;
    public int sec2GvgReward;
    public int sec2RoundArenaStart;
    public int sec2CeStart;
    public int sec2CeSweepingEnd;
    public int sec2TowerEndurance;

    /// <summary>The questionnaire that waits for the player.</summary>
    public int qId;

    public bool duel;
    public bool duelNew;
    public bool dailyQuestClaim;

    /// <summary>The catalog has gems for a card or a group.</summary>
    public bool handbookClaim;

    public HomePanelVO.EventInfoVO? specialGift;

    /// <summary>The event icons. An entry becomes null when its time is up.</summary>
    public List<HomePanelVO.EventInfoVO?>? eventInfo;

    public WatchAdInfo? watchAdInfo;
    public HomePanelVO.HalloweenEventVO? halloweenEvent;

    /// <summary>Above 0 when there is a subscription pack, above 1 when it has something to claim.</summary>
    public int subPack;

    /// <summary>The theme of the background: "aniBG_" and a number for a moving one, else a downloaded picture.</summary>
    public string? mainMenuBg;

    /// <summary>The level of whose new places the secretary speaks; 0 for none, and once it has been read.</summary>
    public int newLevel;

    /// <summary>The VIP gift of which she speaks, 1 for that of the week and 2 for the card of the month; 0 as above.</summary>
    public int vipGift;

    public int prayBeInvited;
    public int sacrificeLeft;

    /// <summary>The movie to play.</summary>
    public string? anniversaryVedio;

    public int antiCheatTime = -1;

    /// <summary>Whether something that had this many seconds left when the reply came is still running.</summary>
    public bool IsRunning(long seconds) => seconds > 0 && Elapsed < seconds;

    /// <summary>Whether something has begun that was to begin in this many seconds; 0 for what isn't announced.</summary>
    public bool HasBegun(long seconds) => seconds > 0 && Elapsed > seconds;

    /// <summary>The key of what the secretary has to tell; null when there is no news.</summary>
    public string? NewsKey =>
        newLevel > 0 ? "home.level." + Utils.IntToString(newLevel)
        : vipGift > 0 ? "home.vipgift." + Utils.IntToString(vipGift)
        : null;

    /// <summary>
    /// Takes over what waits for the player, and the auction, which opens at any hour. Other count-downs and events stay as they are.
    /// </summary>
    public void TakeMarks(LoadInfoVO newer)
    {
        (newLevel, vipGift) = (newer.newLevel, newer.vipGift);
        isShowTreasury = newer.isShowTreasury;
        haveNewAchievement = newer.haveNewAchievement;
        dailyQuestClaim = newer.dailyQuestClaim;
        handbookClaim = newer.handbookClaim;
        duelNew = newer.duelNew;
        prayBeInvited = newer.prayBeInvited;
        sacrificeLeft = newer.sacrificeLeft;
        auctionCountdown = newer.auctionCountdown == 0 ? 0 : newer.auctionCountdown + (int)Elapsed;
    }

    public float Elapsed => Clock.RealTime - fixTime;
}
