namespace Game.Tests.App;

/// <summary>The main scene after its start-up, without a server. Whatever is logged as an error fails the test.</summary>
public abstract class MainSceneTest : IDisposable
{
    protected MainSceneTest()
    {
        OpenMainScene();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.CLEAR_MODULE_STACK, true);
    }

    protected GameHost Game { get; } = new();

    /// <summary>A test that provokes errors names them.</summary>
    protected string[] ExpectedErrors { get; set; } = [];

    protected static MainContainer Container => MainContainer.instance!;

    protected static ModuleStackProxy Stack => ProxyManager.GetProxy<ModuleStackProxy>()!;

    public virtual void Dispose()
    {
        string[] errors = [.. Game.Errors];
        Game.Dispose();
        GC.SuppressFinalize(this);
        Assert.Equal(ExpectedErrors, errors);
    }

    protected void OpenMainScene()
    {
        Scenes.LoadNow("MainScene");
        Game.WaitFor(() => ApplicationFacade.Instance.InMainScene);
        Game.Step();
    }

    protected static void Send(string notification, object? body = null, string? type = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body, type);

    /// <summary>Notes notifications from now on, as "name body".</summary>
    protected static List<string> Listen(params string[] notifications)
    {
        var ear = new Ear(notifications);
        ApplicationFacade.Instance.RegisterMediator(ear);
        return ear.Heard;
    }

    /// <summary>A module without anything on it.</summary>
    protected sealed class EmptyScreen(string name) : ModuleMediator(name, new ViewObject(name, Container.RootPanel.Object))
    {
        /// <summary>What the stack has told it.</summary>
        public List<string> Heard { get; } = [];

        public override string GetModuleName() => MediatorName;

        public override void OnModuleSwitchedIn() => Heard.Add("in");

        public override void OnModuleSwitchedOut() => Heard.Add("out");

        public override void OnModuleReturned(string lastModuleName) => Heard.Add($"back from {lastModuleName}");
    }

    private sealed class Ear(string[] names) : Mediator(string.Join(" ", names))
    {
        public List<string> Heard { get; } = [];

        public override IList<string> ListNotificationInterests() => names;

        public override void HandleNotification(INotification notification) => Heard.Add($"{notification.Name} {notification.Body}".TrimEnd());
    }
}
