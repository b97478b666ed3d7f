namespace Game.Player;

/// <summary>The player, as the server sends the whole record after every change.</summary>
public sealed partial class PlayerInfo
{
    public string? uid;
    public string? UDID;
    public string? name;
    public int createTime;

    /// <summary>One of <see cref="ClanType"/>.</summary>
    public int clan;

    public int worldId = 1;

    /// <summary>Empty when no such account is linked.</summary>
    public string? facebookId;

    public string? gamecenterId;
    public string? countryCode;
    public string? lastLogin;
    public string? lastPurchase;
    public string? dateJoined;
    public int lifeTimeSpent;
    public int flagId;

    /// <summary>The card that stands for the player.</summary>
    public DeckItemVO? leaderCard;

    /// <summary>A questionnaire waits for the player.</summary>
    public bool isSurvey;

    /// <summary>The tutorial's finished stages below 100, a bit each.</summary>
    public int fte;

    /// <summary>The tutorial's finished stages from 100 on, a character each.</summary>
    public string? fteEx;

    public int level;

    /// <summary>All experience so far. This level began at <see cref="lastExp"/>, the next begins at <see cref="nextExp"/>.</summary>
    public int exp;

    public int lastExp;
    public int nextExp;

    /// <summary>Points that the player can still put into stamina or mana.</summary>
    public int points;

    /// <summary>Present only in the reply that raised the level.</summary>
    public LevelUpVO? levelup;

    public List<UnlockDataVO>? unlockData;

    public int gold;

    /// <summary>Gems good in every realm.</summary>
    public int gems;

    /// <summary>Gems good in this realm only. Prices count both.</summary>
    public int worldgems;

    public int friendPoint;
    public int feat;
    public int towerToken;
    public int wood;
    public int stone;
    public int pvp;
    public int kingdom;

    /// <summary>-1 when unknown.</summary>
    public int castlesNumber;

    /// <summary>Unread mails; -1 when unknown.</summary>
    public int newMail = -1;

    /// <summary>Stamina, which quests take.</summary>
    public int curAP;

    public int maxAP;

    /// <summary>Mana, which battles take. The maximum also limits what a party may cost.</summary>
    public int curBP;

    public int maxBP;

    /// <summary>The same for the nightmare mode.</summary>
    public int curNAP = 10;

    public int maxNAP = 100;
    public int curNBP = 20;
    public int maxNBP = 200;

    /// <summary>Seconds from the record's arrival until the next point comes back.</summary>
    public int recoverAP;

    public int recoverBP;
    public int recoverNAP;
    public int recoverNBP;

    /// <summary>Seconds that each point takes.</summary>
    public int recoverAPSpeed = 180;

    public int recoverBPSpeed = 60;
    public int recoverNAPSpeed = 180;
    public int recoverNBPSpeed = 60;

    /// <summary>What the current party costs in a battle.</summary>
    public int totalCost;

    public int maxCard;
    public int curCard;
    public int maxSquad;
    public string? deckRank;
    public int deckATK;
    public int deckHP;
    public int longestStreak;
    public int uniqueCards;
    public List<FoilMarksVO>? foilItems;
    public int star;
    public int hero;
    public int heroImg;
    public int rank;
    public int pvewin;
    public int pvpwin;
    public int pvplose;
    public int curFriend;
    public int maxFriend;
    public int guildStatus;
    public bool arenaLocked;
    public bool nightmareOpen;
    public Dictionary<string, int>? achievments;
    public Dictionary<string, int>? leaderboard;

    /// <summary>0 for a player who never had VIP.</summary>
    public int VIPLV;

    /// <summary>Seconds of VIP time that are left now.</summary>
    public long VIPLeftSecs
    {
        get => Math.Max(0, vipEnd - Utils.getUnixTime_UTC_NOW());
        set => vipEnd = value + Utils.getUnixTime_UTC_NOW();
    }

    public float VIPEXP_RAW;

    /// <summary>The experience at which this VIP level began.</summary>
    public int VIPEXPOfCurrentLV;

    /// <summary>The experience at which the next VIP level begins.</summary>
    public int VIPEXPOfLV;

    public int VIPEXP;
    public int VIPEXPIncreament;

    /// <summary>Seconds from the record's arrival until the monthly card ends.</summary>
    public int monthEndSec;

    /// <summary>Seconds from the record's arrival until the monthly card's next gift.</summary>
    public int monthDailyGiftSec;

    public bool eventCenter = true;
    public bool firstEventCenterPop;
    public int eventCenterVersion;

    /// <summary>The inventory that all realms share has changed.</summary>
    public bool globalPackChanged;

    /// <summary>Present while the new player's daily reward runs.</summary>
    public DailyReward? newPlayerDaily;

    public float curActionPoint = -1;
    public float maxActionPoint = -1;
    public float curLp = -1;
    public float maxLp = -1;

    [NotOnWire] public S_PlayerInfoFix fixData;

    private long vipEnd;

    // Stamina and mana of the quest mode that the player has chosen, with what came back since the record's arrival.
    public int APFromQuestMode => RecoveringPoints.StaminaOf(this, PlayerSettingsProxy.crtQuestMode).Points;
    public int MaxAPFromQuestMode => IsNightmare ? maxNAP : maxAP;
    public int BPFromQuestMode => RecoveringPoints.ManaOf(this, PlayerSettingsProxy.crtQuestMode).Points;
    public int MaxBPFromQuestMode => IsNightmare ? maxNBP : maxBP;
    public int APRecoverFromQuestMode => IsNightmare ? recoverNAP : recoverAP;
    public int BPRecoverFromQuestMode => IsNightmare ? recoverNBP : recoverBP;
    public int APRecoverSpeedFromQuestMode => IsNightmare ? recoverNAPSpeed : recoverAPSpeed;
    public int BPRecoverSpeedFromQuestMode => IsNightmare ? recoverNBPSpeed : recoverBPSpeed;

    private static bool IsNightmare => PlayerSettingsProxy.IsNightmareQuest;

    public bool IsQuestModeLocked(QuestMode mode) => PlayerInfoProxy.Instance?.IsQuestModeLocked(mode) ?? true;

    public int GetAPRecoverSpeedFromQuestMode(QuestMode questMode) =>
        questMode == QuestMode.EQM_Nightmare ? recoverNAPSpeed : recoverAPSpeed;

    /// <summary>Whether the player has less of anything than then. Stamina and mana don't count, for they come back.</summary>
    public bool IsPoorerThan(PlayerInfo then) =>
        gold < then.gold || gems + worldgems < then.gems + then.worldgems || friendPoint < then.friendPoint || feat < then.feat
        || wood < then.wood || stone < then.stone;

    /// <summary>The player's foil materials for a clan.</summary>
    public FoilMarksVO? GetFoilMark(int clan) => foilItems?.Find(f => f.clan == clan);
}
