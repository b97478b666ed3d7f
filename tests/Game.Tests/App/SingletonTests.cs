namespace Game.Tests.App;

public sealed class SingletonTests : IDisposable
{
    private readonly GameHost host = new();

    [Fact]
    public void AServiceIsMadeOnceAndReleasedEachTime()
    {
        var service = Service.Instance;
        Assert.Same(service, Service.Instance);
        SingletonRoot.Instance.Release();
        SingletonRoot.Instance.Release();
        Assert.Equal((1, 2), (service.Starts, service.Releases));
    }

    [Fact]
    public void AComponentOfTheSceneIsTakenAndADestroyedOneReplaced()
    {
        var placed = new ViewObject("placed", World.Root).Add<Part>();
        Assert.Same(placed, Part.Instance);
        Assert.Equal(0, placed.Starts);

        placed.Object.DestroyNow();
        var made = Part.Instance;
        Assert.Equal((1, "Part", SingletonRoot.Root), (made.Starts, made.Object.Name, made.Object.Parent));
    }

    [Theory]
    [InlineData("true", 1)]
    [InlineData("false", 0)]
    public void OnlyDevelopersSeeWhatIsDrawnForThem(string isDevelop, int times)
    {
        Versions.auto_with_serverlist = isDevelop;
        int drawn = 0;
        int run = 0;
        DevelopHost.SubscribeGUI(() => drawn++);
        DevelopHost.ExecuteWithDevelop(() => run++);
        host.Step();
        SingletonRoot.Instance.Release();
        host.Step();
        Assert.Equal((times, times), (drawn, run));
        Assert.Equal(times == 1, DevelopHost.AddLabel(new ViewObject("place")) != null);
    }

    public void Dispose() => host.Dispose();

    private sealed class Service : BaseSingleton<Service>, IRelease
    {
        public int Starts { get; private set; }

        public int Releases { get; private set; }

        public void Release() => Releases++;

        protected override void OnInit() => Starts++;
    }

    private sealed class Part : BaseSceneSingleton<Part>
    {
        public int Starts { get; private set; }

        protected override void OnInit() => Starts++;
    }
}
