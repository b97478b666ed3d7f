namespace Game.Player;

// What waits for the player each day.
public partial class PlayerInfoProxy
{
    /// <summary>Today's daily reward is taken, or there is none.</summary>
    public bool IsDrawnCurDailyReward => data?.newPlayerDaily is not { isGotToday: 0 };

    /// <summary>The seconds until the monthly card's next gift: 0 when it waits, -1 without a running card.</summary>
    public int SecondsLeftByMonthVIPCollect()
    {
        if (data is not { } player || SecondsLeftByMonthVIP() <= 0)
            return -1;
        return Math.Max(player.monthDailyGiftSec - (int)(Clock.RealTime - player.fixData.updateTime), 0);
    }

    /// <summary>Opens the questionnaire if one waits.</summary>
    public void CheckQuestionnaire(bool first)
    {
        if (data is { isSurvey: true })
            SendNotification(ApplicationFacade.MODULE_QUESTION, first);
    }
}
