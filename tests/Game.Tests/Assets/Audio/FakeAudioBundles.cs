namespace Game.Tests.Assets.Audio;

/// <summary>A content server whose bundles arrive when the test says so.</summary>
internal sealed class FakeAudioBundles : IAudioBundles
{
    public List<FakeAudioBundle> Opened { get; } = [];

    public FakeAudioBundle Last => Opened[^1];

    public string AddressOf(string file) => $"https://content/audio/{file}.brix";

    public IAudioBundle Open(string address)
    {
        Opened.Add(new FakeAudioBundle(address));
        return Last;
    }
}

internal sealed class FakeAudioBundle(string address) : IAudioBundle
{
    private readonly List<Action<Bundle?>> waiting = [];

    public string Address => address;

    public Bundle? Bundle { get; private set; }

    public bool IsReleased { get; private set; }

    public void Request(Action<Bundle?> done) => waiting.Add(done);

    public ViewObject? Template(string name) => Bundle == null ? null : new ViewObject(name);

    public void Release() => IsReleased = true;

    public void Arrive(params string[] sounds)
    {
        var writer = new BundleWriter();
        foreach (string name in sounds)
            writer.Add(name, "sound", WaveFile.Write(new SoundClip(name, 1, new short[SoundClip.Rate])));
        Bundle = Bundle.Open(writer.ToBytes());
        Answer();
    }

    public void Fail() => Answer();

    private void Answer()
    {
        var all = waiting.ToArray();
        waiting.Clear();
        foreach (var done in all)
            done(Bundle);
    }
}
