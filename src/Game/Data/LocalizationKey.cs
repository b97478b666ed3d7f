namespace Game.Data;

/// <summary>Text keys that code names.</summary>
public static class LocalizationKey
{
    public const string LEVEL = "common.level";

    public const string GUILD_MEMBERS_PULLDOWNMENU_MIGHTLIFE = "guild.members.pullDownMenu.mightLife";
    public const string GUILD_MEMBERS_PULLDOWNMENU_MIGHTWEEKLY = "guild.members.pullDownMenu.mightWeekly";
    public const string GUILD_MEMBERS_PULLDOWNMENU_EXPLOITSLIFE = "guild.members.pullDownMenu.exploitsLife";
    public const string GUILD_MEMBERS_PULLDOWNMENU_EXPLOITSWEEKLY = "guild.members.pullDownMenu.exploitsWeekly";

    public const string MAGICBOAT_TITLE = "MagicShip.window.01";
    public const string MAGICBOAT_MERGE_GETFUSE = "MagicShip.window.02";
    public const string MAGCIGBOAT_TIMEOUT = "error.10831";
    public const string MAGICBOAT_NOT_ENOUGH_TIME = "error.10831";

    public const string QUESTIONNAIRE_RECEIVE = "Questionnaire.Receive";
    public const string QUESTIONNAIRE_ASK_01 = "Questionnaire.Ask.01";
    public const string QUESTIONNAIRE_ASK_02 = "Questionnaire.Ask.02";
    public const string QUESTIONNAIRE_ASK_03 = "Questionnaire.Ask.03";
    public const string QUESTIONNAIRE_ASK_04 = "Questionnaire.Ask.04";
    public const string QUESTIONNAIRE_ANSWER_01 = "Questionnaire.Answer.01";
    public const string QUESTIONNAIRE_ANSWER_02 = "Questionnaire.Answer.02";
    public const string QUESTIONNAIRE_ANSWER_03 = "Questionnaire.Answer.03";
    public const string QUESTIONNAIRE_ANSWER_04 = "Questionnaire.Answer.04";
    public const string QUESTIONNAIRE_ANSWER_05 = "Questionnaire.Answer.05";
    public const string QUESTIONNAIRE_ANSWER_06 = "Questionnaire.Answer.06";
    public const string QUESTIONNAIRE_WELCOMEBACK = "Questionnaire.welcomeBack";

    public const string SLOTMACHINE_EXCHANG_NOTIME = "error.10858";
    public const string SLOTMACHINE_EXCHANG_TO_GEMS = "casino.number.Gems";
    public const string SLOTMACHINE_EXCHANG_TO_JETON = "casino.number.chips";
    public const string SLOTMACHINE_NOT_ENOUGH_JETON = "error.10855";
    public const string SLOTMACHINE_TIMEUP = "error.10660";

    public const string PLAYER_BATTLE_WAIT_FOR_ME = "Duel.challengeMe.18";
    public const string PLAYER_BATTLE_WAIT_BEGINS = "Duel.accepted.19";
    public const string PLAYER_BATTLE_WAIT_FOR_COMPETITOR = "Duel.notAccepted.20";
    public const string PLAYER_BATTLE_ACCEPT = "Duel.duel.01";
    public const string PLAYER_BATTLE_REFUSE = "Duel.accept.17";
    public const string PLAYER_BATTLE_BETTING_WRONG = "player_battle_betting_wrong";
    public const string PLAYER_BATTLE_BETTING_OPPENT_WRONG = "error.10869";

    public const string PRAYER_INFO_DAYS = "pray.Information.day";
    public const string PRAYER_INFO_REQUEST_TIMES = "pray.Information.requestTimes";
    public const string PRAYER_TIPS_REQUEST = "pray.tips.request";
    public const string PRAYER_TIPS_HELP_ME = "pray.tips.helpMe";

    public const string NOT_ENOUGH_GOLD = "error.10008";
}
