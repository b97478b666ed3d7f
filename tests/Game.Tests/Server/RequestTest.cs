namespace Game.Tests.Server;

/// <summary>
/// A game that consists of the root container, the facade and the request layer, with a clock that the test turns. It
/// notes all notifications it is asked to hear, and fails when something was logged as an error that the test didn't expect.
/// </summary>
public abstract class RequestTest : IDisposable
{
    private readonly ITimeSource machine = Clock.Source;
    private readonly List<string> errors = [];

    protected RequestTest()
    {
        World.Reset();
        Clock.Source = Time;
        Log.Written += Note;
        ForgetRequests();
        (ApplicationVO.apiServer, ApplicationVO.signatureKey, ApplicationVO.pinnedKey) =
            ("https://game.test/", "0123456789abcdef0123456789abcdef", "pin");
        (ApplicationVO.uid, ApplicationVO.loginToken, ApplicationVO.world, ApplicationVO.mobileId) = ("7", "tok", "2", "device");

        OpenMainScene();
    }

    protected FakeTime Time { get; } = new();

    protected MainContainer Container { get; private set; } = null!;

    /// <summary>What was sent through the facade, of <see cref="Listen"/>'s names.</summary>
    protected List<INotification> Heard { get; } = [];

    protected List<string> Errors => errors;

    protected IEnumerable<ConfirmationVO> Dialogs => Heard.Select(notification => notification.Body).OfType<ConfirmationVO>();

    protected bool CanTouch => Container.rootCamera.TakesTouches;

    public virtual void Dispose()
    {
        World.Reset();
        ForgetRequests();
        Clock.Source = machine;
        Log.Written -= Note;
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>Ends the scene that there was, as a restart does, and opens a new one.</summary>
    protected void OpenMainScene()
    {
        if (MainContainer.instance is { } old)
            old.Object.DestroyNow();

        var scene = new ViewObject("Main");
        Container = scene.Add<TestContainer>();
        Container.rootCamera = scene.Add<Camera>();
        Container.connectingObj = new ViewObject("Connecting", scene) { Active = false };
        scene.SetParent(World.Root);
        Listen();
        ApplicationFacade.Instance.RegisterProxy(new ServerProxy());
        ApplicationFacade.Instance.RegisterProxy(new ItemProxy());
        ApplicationFacade.Instance.RegisterCommand<ErrorCommand>(ApplicationFacade.RESULT_ERROR);
        ApplicationFacade.Instance.RegisterCommand<ErrorPopCommand>(ApplicationFacade.RESULT_ERROR_POP);
        ApplicationFacade.Instance.RegisterCommand<WarningCommand>(ApplicationFacade.RESULT_WARNING);
    }

    protected static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            World.Step(Clock.NominalFrame);
            World.EndFrame();
        }
    }

    /// <summary>Lets all answers arrive that are on their way.</summary>
    protected static void Arrive()
    {
        Assert.True(Web.Settle(TimeSpan.FromMinutes(1)), "An answer is still on its way.");
        Frames(2);
    }

    protected void Wait(float seconds)
    {
        Time.Seconds += seconds;
        Frames();
    }

    protected static void Post(string action, params (string Name, string? Value)[] parameters) =>
        Post<BaseVO>(action, null, parameters);

    protected static void Post<T>(string action, CompleteCallBack<T>? callback, params (string Name, string? Value)[] parameters) where T : BaseVO
    {
        var map = new Dictionary<string, string?> { ["action"] = action };
        foreach ((string name, string? value) in parameters)
            map.Add(name, value);
        DServerConnection.instance.Post("api/test.php", map, callback);
    }

    private static void ForgetRequests() =>
        ProcessState.Reset(typeof(ApplicationVO), typeof(DServerConnection), typeof(ConnectingHelper), typeof(DataStr));

    private void Listen() => ApplicationFacade.Instance.RegisterMediator(new Ear(Heard));

    private void Note(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            errors.Add(message);
    }

    protected sealed class FakeTime : ITimeSource
    {
        public double Seconds { get; set; } = 100;

        public DateTimeOffset UtcNow => DateTimeOffset.UnixEpoch.AddSeconds(Seconds);

        public TimeZoneInfo Zone => TimeZoneInfo.Utc;
    }

    /// <summary>Leaves the start-up of the whole game out.</summary>
    private sealed class TestContainer : MainContainer
    {
        protected override void FirstFrame()
        {
        }
    }

    private sealed class Ear(List<INotification> heard) : Mediator("Ear")
    {
        public override IList<string> ListNotificationInterests() =>
        [
            ApplicationFacade.SHOW_CONFIRMATION, ApplicationFacade.SHOW_WARNING, ApplicationFacade.RESTART_GAME,
            ApplicationFacade.RESULT_ERROR, ApplicationFacade.RESULT_ERROR_POP, ApplicationFacade.RESULT_ERROR_POP_FINISHED,
            ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GENERAL_LEADERBOARD, ApplicationFacade.MODULE_USER_BAN,
            ApplicationFacade.FTE_BREAK_CURRENT_STAGE, ApplicationFacade.NOTIFICATION_ENDURANCE_NOT_ENOUGH,
            ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP, ApplicationFacade.USER_INFO_UPDATE, ApplicationFacade.GAME_TRACK,
            ApplicationFacade.SERVER_RESPONSE_OK, ApplicationFacade.SERVER_MSG_TO_CLIENT, ApplicationFacade.MODULE_VERIFYCODE_SHOW,
            ApplicationFacade.ITEM_LIST_UPDATED, ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE,
        ];

        public override void HandleNotification(INotification notification) => heard.Add(notification);
    }
}
