namespace Game.App.Container;

// What the root container reports: seconds, pauses and the end of the program.
public partial class MainMediator
{
    private const int ALARM_TIME = 30;
    private const int ChatTick = 2;

    /// <summary>A player who comes back after this hour of a new day starts anew, for the day's events do so too.</summary>
    private const int HourOfNewDay = 4;

    /// <summary>Whoever looks at another window for less than this goes on, even on a new day: they may be in the middle of a sentence.</summary>
    private const double SecondsOfAbsence = 600;

    /// <summary>An answer that took long tells a time that is over, by less than this many seconds.</summary>
    private const int LatestAnswer = 60;

    private readonly double begun = Clock.EvenTime;
    private bool isMaintainance;
    private long maintainanceEnd;
    private long today;
    private double serverLead;
    private int _sdTick;
    private int _chatTick;
    private ZFChatProxy? _chatProxy;

    private long MaintenanceLeft => maintainanceEnd - ApplicationProxy.GameTime;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case MainContainer.AC_SECOND_TICK:
                Tick();
                break;
            case MainContainer.AC_TOUCH_ENABLED:
                SendNotification(ApplicationFacade.TOUCH_ENABLED, data);
                break;
            case MainContainer.AC_SYNC_TIME when curStaus == PRE_STATUS.PRE_END && fte_completed:
                appProxy?.getServerTime();
                break;
            case MainContainer.AC_PAUSE when data is bool paused:
                if (!paused)
                    appProxy?.onSecondTick();
                SendNotification(ApplicationFacade.APP_PAUSE, paused);
                if (paused)
                    SoundHelper.PauseBG();
                else
                    appBecameActive();
                break;
            case MainContainer.AC_CAME_BACK when data is >= SecondsOfAbsence:
                MeetNewDay();
                break;
            case MainContainer.AC_FATAL_ERROR:
                RestartGame(ErrorText.Get("game.restart.fatal_error"));
                break;
            case MainContainer.AC_QUIT_OP:
                KeepWork();
                _chatProxy?.closeConnect();
                break;
        }
    }

    private void Tick()
    {
        appProxy?.onSecondTick();
        SendNotification(ApplicationFacade.GAME_TICK, ApplicationProxy.GameTime);
        TellOfNewDay();
        if (fte_completed && _chatTick < ChatTick && ++_chatTick == ChatTick)
            ApplicationFacade.Instance.RegisterProxy(_chatProxy = new ZFChatProxy());
        if (fte_completed && curStaus == PRE_STATUS.PRE_END && ++_sdTick > ALARM_TIME)
        {
            _sdTick = 0;
            if (!isMaintainance || MaintenanceLeft <= 0)
                appProxy?.updateSeed();
        }

        if (isMaintainance)
            ShowMaintenance();
    }

    /// <summary>
    /// The server's day begins at midnight UTC. What was shown of free tries and daily tasks is out of date then, and so is every time
    /// that was shown before the server's clock was put right.
    /// </summary>
    private void TellOfNewDay()
    {
        long day = ApplicationProxy.GameTime / Utils.secondsPerDay;
        bool isPutRight = Math.Abs(Clock.ServerLead - serverLead) > LatestAnswer;
        serverLead = Clock.ServerLead;
        if (day <= today && !isPutRight)
            return;
        bool isFirst = today == 0;
        today = day;
        if (isFirst || !fte_completed || curStaus != PRE_STATUS.PRE_END)
            return;
        SendNotification(ApplicationFacade.NEW_DAY);
        // Each day has other discounts, and any screen may sell an item.
        ProxyManager.GetProxy<ServerProxy>()?.CatchUp();
    }

    /// <summary>The count-down on the screen. At its end the game starts anew.</summary>
    private void ShowMaintenance()
    {
        if (MaintenanceLeft < 0)
            confirmRestartGame();
        else
            new ConfirmationVO(ErrorText.OfMaintenance(MaintenanceLeft), null, ConfirmationVO.BUTTON_NONE).ShowConfirmView();
    }

    [Hears(ApplicationFacade.RESULT_ERROR)]
    private void NoteMaintenance(BaseVO reply)
    {
        if (!reply.isMaintainance)
            return;
        isMaintainance = true;
        maintainanceEnd = ApplicationProxy.GameTime + (reply.extra?.maintainanceRemain ?? 0);
    }

    private void appBecameActive()
    {
        if (!MeetNewDay())
            SoundHelper.ContinueBG();
    }

    /// <summary>Whoever comes back to a window on a new day starts anew, whether it was minimised or lay behind others for long.</summary>
    private bool MeetNewDay()
    {
        bool isNewDay = needStart();
        if (isNewDay)
            FPSDisplay.SetTimeout(50, () => RestartGame(ErrorText.Get("game.restart.dayloop")));
        return isNewDay;
    }

    private bool needStart()
    {
        var now = Clock.Now;
        // By the server's date, which wasn't known yet when the game began.
        var loginDTime = now.AddSeconds(begun - Clock.EvenTime);
        if (now - loginDTime >= TimeSpan.FromDays(1))
            return true;
        return now.Hour >= HourOfNewDay && (now.Day != loginDTime.Day || loginDTime.Hour < HourOfNewDay);
    }
}
