namespace Game.Player;

// What waits for the player each day.
public partial class PlayerInfoProxy
{
    /// <summary>A card bought a moment ago may show a little more than its days.</summary>
    private const int FreshCardSeconds = 300;

    private bool beginsSurvey;

    /// <summary>Today's daily reward is taken, or there is none.</summary>
    public bool IsDrawnCurDailyReward => data?.newPlayerDaily is not { isGotToday: 0 };

    /// <summary>The whole seconds since the record arrived.</summary>
    private int RecordAge => data is { } player ? (int)Math.Max(Clock.RealTime - player.fixData.updateTime, 0) : 0;

    /// <summary>Today's place in the new player's rewards, from 0; -1 when they don't run.</summary>
    public int GetCurDayByDailyReward() => data?.newPlayerDaily switch
    {
        null => -1,
        { gotDays: >= 1, isGotToday: not 0 } daily => daily.gotDays - 1,
        var daily => daily.gotDays,
    };

    public void DrawDailyReward() => Ask<BaseVO>(
        "GameService.drawNewPlayerDailyReward", [], _ => SendNotification(ApplicationFacade.DAILY_REWARD_DRAW_FINISH));

    /// <summary>The seconds that the monthly card still runs.</summary>
    public int SecondsLeftByMonthVIP() => Math.Max((data?.monthEndSec ?? 0) - RecordAge, 0);

    /// <summary>The days of the monthly card; a begun day counts while its gift waits.</summary>
    /// <param name="calElapseTime">As of now, else as of the record's arrival.</param>
    public int DaysLeftByMonthVIP(bool calElapseTime = true)
    {
        int elapsed = calElapseTime ? RecordAge : 0;
        if (data is not { } player || player.monthEndSec - elapsed < 1)
            return 0;
        double days = (player.monthEndSec - elapsed) / (double)Utils.secondsPerDay;
        return (int)(player.monthDailyGiftSec - elapsed < 1 ? Math.Ceiling(days) : Math.Floor(days));
    }

    /// <summary>The seconds until the monthly card's next gift: 0 when it waits, -1 when none will come.</summary>
    public int SecondsLeftByMonthVIPCollect() =>
        data is { } player && DaysLeftByMonthVIP() >= 1 ? Math.Max(player.monthDailyGiftSec - RecordAge, 0) : -1;

    /// <summary>Another card can be bought once no more than one card's days are left.</summary>
    public bool CanBuyMonthVIP() =>
        data is { } player
        && GDSProxy.Instance.gdsVO?.monthCard is { } card
        && DaysLeftByMonthVIP(player.monthEndSec < card.num1 * Utils.secondsPerDay + FreshCardSeconds) <= card.num1;

    public void CollectGemsByMonthVIP() => Ask<BaseVO>(
        "GameService.drawMonthCardDailyGift", [], _ => SendNotification(ApplicationFacade.MonthCard_Colloect_Finish));

    /// <summary>Lets the questionnaire open if one waits.</summary>
    /// <param name="first">Begins it even where the server names no question. The way home, which passes false, doesn't take that back.</param>
    public void CheckQuestionnaire(bool first)
    {
        if (data is not { isSurvey: true })
            return;
        beginsSurvey |= first;
        PopUpQueue.Add(PopUp.Survey, OpenSurvey, PopUpQueue.CurrentScreen);
    }

    private void OpenSurvey()
    {
        SendNotification(ApplicationFacade.MODULE_QUESTION, beginsSurvey);
        beginsSurvey = false;
    }
}
