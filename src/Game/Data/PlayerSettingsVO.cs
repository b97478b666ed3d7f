namespace Game.Data;

/// <summary>The player's stored settings and marks.</summary>
public sealed class PlayerSettingsVO
{
    public bool music;
    public bool sfx;
    public bool isAgreePrivacy;
    public string naid = "";
    public string zenfold_id = "";
    public string access_token = "";
    public bool isBindZenfoldId;
    public bool switchAppLang;
    public string lang = "";
    public string email = "";
    public string gcid = "";
    public string gaid = "";
    public int FTEStatus;
    public bool isReadCastleStory;
    public int exchangeshopTimestemp;
    public bool isExchangeshopUpdate;
    public bool hasPopedPlayGamesLogin;
    public QuestMode mQuestMode;
    public bool pushAPRecovery;
    public bool pushBPRecovery;
    public bool pushBTRecovery;
    public bool pushCEStart;
    public bool pushCERushEnd;
    public bool pushWBStart;
    public bool pushBossEnd;
    public bool pushGVGPrepare;
    public bool pushGVGStart;
    public bool pushGVGReward;
    public bool pushArenaStart;
    public bool pushMonthlyCard;
    public bool useNewHomePage;

    /// <summary>Whether the player signs in with an account.</summary>
    public bool useNaidLogin() => naid != "" && access_token != "";
}
