namespace Game.Tests.Assets.Audio;

/// <summary>A silent world with a few built-in sounds, settings of its own and a content server that answers when told.</summary>
public abstract class SoundTest : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    protected SoundTest()
    {
        World.Reset();
        DataFolder.Path = folder;
        Resources.SoundSource = new Sounds();
        IAudioBundles.Instance = Server;
        SoundHelper.Init();
    }

    internal FakeAudioBundles Server { get; } = new();

    public virtual void Dispose()
    {
        World.Reset();
        Resources.SoundSource = null;
        IAudioBundles.Instance = null;
        ApplicationFacade.Instance.onDestroy();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static SoundSource Source(string name) => World.Find(name)!.Get<SoundSource>()!;

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
        {
            World.Step(Clock.NominalFrame);
            World.EndFrame();
        }
    }

    private sealed class Sounds : ISoundSource
    {
        private static readonly string[] ShortNames =
            ["ui_tap", "sfx_long", "mus_loading", "mus_home_valmoor", "mus_home_zidar", "mus_one", "mus_two", "mus_three"];

        public IEnumerable<string> Names => ShortNames.Select(name => "Sound/" + name);

        public SoundClip? Make(string path) => new(path["Sound/".Length..], 1, new short[SoundClip.Rate]);
    }
}
