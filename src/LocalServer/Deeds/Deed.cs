namespace LocalServer.Deeds;

/// <summary>
/// What a player can do that somebody may count. Deeds are stored and stand in tables by name. A subject, where one is
/// named, comes from a short list (a kind, a map, a number of stars), for each subject has a tally of its own.
/// </summary>
public enum Deed
{
    // Told by Player.Pay and Player.Give, and stamina and mana of the nightmare by Vigour.
    GemsSpent,
    GoldSpent,
    StaminaSpent,
    ManaSpent,

    /// <summary>Any other value of the purse. Subject: the <see cref="PlayerValue"/>.</summary>
    PointsSpent,

    /// <summary>Subject: the item.</summary>
    ItemSpent,
    GemsGained,
    GoldGained,

    /// <summary>Subject: the item.</summary>
    ItemGained,

    /// <summary>A card entered the collection. Subject: its stars.</summary>
    CardGained,

    /// <summary>Subject: its stars.</summary>
    EquipmentGained,

    // Growing
    [Peak]
    LevelReached,

    /// <summary>The count is the number of different cards in the handbook.</summary>
    [Peak]
    CardsDiscovered,

    /// <summary>Or has done something in a game that was left open, for the first time on a day.</summary>
    SignedIn,
    LoginRewardTaken,
    DailyQuestDone,
    AchievementClaimed,

    // Cards and decks
    CardEnhanced,

    [Peak]
    CardLevelReached,

    /// <summary>Subject: the new evolve level.</summary>
    CardEvolved,
    CardFoiled,
    CardEmbedded,
    CardDecomposed,
    CardSold,
    ItemFused,
    CardPrayed,
    PrayerHelped,
    PartySaved,

    [Peak]
    DeckRankReached,

    // Things
    /// <summary>Subject: the item.</summary>
    ItemUsed,

    /// <summary>Subject: the item.</summary>
    ItemBought,

    /// <summary>Subject: the chest's item.</summary>
    ChestOpened,
    EquipmentUpgraded,
    EquipmentResolved,
    SacrificeMade,

    // Shops and summons
    /// <summary>The till delivered an order. The count is its worth in gems. Subject: the product.</summary>
    Paid,
    AdvertWatched,

    /// <summary>Subject: the offer.</summary>
    Summoned,
    BidPlaced,
    AuctionWon,

    [Peak]
    VipLevelReached,

    // Quests
    /// <summary>Any battle, whichever mode it belongs to.</summary>
    BattleFought,
    BattleWon,

    /// <summary>Subject: the map, if it is one of the world's.</summary>
    QuestStepTaken,

    /// <summary>Subject: the map.</summary>
    QuestFinished,

    /// <summary>The end of a quest was reached, even of one that was finished before.</summary>
    QuestWalked,

    /// <summary>Subject: the map.</summary>
    MapFinished,
    BossFound,
    BossAttacked,
    BossBeaten,

    /// <summary>The count is the damage.</summary>
    BossDamaged,
    CityEventStepTaken,
    MazeFinished,
    DragonBeaten,
    SecretAreaExplored,
    QuestAutoExplored,

    // Towers
    TowerStepTaken,

    [Peak]
    TowerFloorReached,
    WorldBossAttacked,

    // Arenas
    ArenaFought,
    ArenaWon,

    [Peak]
    ArenaStreakReached,
    LeagueFought,
    LeagueWon,
    DuelFought,
    DuelWon,
    BetPlaced,
    BetWon,

    // Guild, wars and siege
    GuildJoined,

    /// <summary>The count is the might that the player earned for the guild.</summary>
    MightEarned,
    GuildDonated,
    GuildGiftOpened,
    RaidAttacked,
    RaidWon,
    WarFought,
    WarWon,
    WarBuildingDestroyed,
    TalentLearned,

    [Peak]
    ClassLevelReached,
    CastleAttacked,
    CastleGarrisoned,
    CastleTaken,

    // Company
    LetterSent,
    FriendInvited,

    // Events and mini-games
    /// <summary>A turn in a festival or mini-game. Subject: the number of its event type.</summary>
    GamePlayed,
    DailyChestOpened,
    CardDonated,
    SlotMachineSpun,
    SnowballFightWon,
    ZodiacSealBroken,
}
