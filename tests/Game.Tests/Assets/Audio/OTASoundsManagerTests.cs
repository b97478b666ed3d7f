namespace Game.Tests.Assets.Audio;

public sealed class OTASoundsManagerTests : SoundTest
{
    private readonly FakeMiddleware middleware;

    public OTASoundsManagerTests()
    {
        middleware = new FakeMiddleware();
        OTASoundsManager.Init();
        ApplicationVO._cdnUrl = "https://content/";
        ISoundMiddleware.Instance = middleware;
    }

    public override void Dispose()
    {
        ISoundMiddleware.Instance = null;
        ApplicationVO._cdnUrl = null;
        base.Dispose();
    }

    [Fact]
    public void WithoutAMiddlewareNothingHappens()
    {
        ISoundMiddleware.Instance = null;
        Assert.False(SoundHelper.OTAPlaySound("sfx_a"));
        Assert.False(SoundHelper.OTAStopSound("sfx_a"));
        Assert.Empty(Server.Opened);
    }

    [Fact]
    public void FileNamesComeFromTheMapOrTheSoundsOwnName()
    {
        Assert.Equal("ui_tap", OTASoundsManager.GetSoundFileName("ui/tap"));
        OTASoundsManager.UpdateSoundNameMap(new Dictionary<string, string> { ["ui/tap"] = "ui_other" });
        Assert.Equal("ui_other", OTASoundsManager.GetSoundFileName("ui/tap"));
        Assert.Equal(
            ["sfx", "UnknowAudio", "UnknowAudio"],
            new[] { "sfx_card_snap", "_snap", "snap" }.Select(OTASoundsManager.GetSoundCategoryBySoundFileName));

        ApplicationVO._cdnUrl = "http://";
        Assert.Null(OTASoundsManager.GetOTAURLBySoundName("ui/tap"));
    }

    [Fact]
    public void ASoundPlaysWhenItsBundleArrivesUnlessItWasStopped()
    {
        Assert.False(SoundHelper.OTAPlaySound("sfx/a"));
        Assert.False(SoundHelper.OTAPlaySound("sfx/b"));
        Assert.True(SoundHelper.OTAStopSound("sfx/b"));
        foreach (var bundle in Server.Opened)
            bundle.Arrive();
        Assert.Equal(["Play sfx/a"], middleware.Posted);
        Assert.Equal(["Audio_sfx_sfx_a", "Audio_sfx_sfx_b"], middleware.Held);

        Assert.True(SoundHelper.OTAPlaySound("sfx/b"));
        Assert.True(SoundHelper.OTAPauseSound("sfx/b"));
        Assert.Equal(["Play sfx/a", "Play sfx/b", "Pause sfx/b"], middleware.Posted);
    }

    [Fact]
    public void TwoWhoWaitForOneSoundLoadItOnce()
    {
        SoundHelper.OTAPlaySound("sfx_a");
        SoundHelper.OTAPlaySound("sfx_a");
        Server.Last.Arrive();
        Assert.Single(Server.Opened);
        Assert.Equal(["Play sfx_a"], middleware.Posted);
        Assert.Single(middleware.Held);
    }

    [Theory]
    [InlineData(null, "mus_1")]
    [InlineData("mus_3", "mus_3")]
    public void AFifthMusicTakesThePlaceOfTheLeastUseful(string? stopped, string replaced)
    {
        for (int i = 1; i <= 4; i++)
        {
            Frames(1);
            Play($"mus_{i}");
        }

        Frames(1);

        if (stopped != null)
            SoundHelper.OTAStopSound(stopped);
        Play("mus_5");
        Assert.Equal(4, middleware.Held.Count);
        Assert.DoesNotContain("Audio_mus_" + replaced, middleware.Held);
        Assert.Contains("Audio_mus_mus_5", middleware.Held);
    }

    [Fact]
    public void WhatTheSceneBringsNeedsNoBundle()
    {
        middleware.Events.Add("sfx_here");
        OTASoundsManager.MarkPredesignedSoundInstances();
        Assert.True(SoundHelper.OTAPlaySound("sfx_here"));
        Assert.Empty(Server.Opened);
    }

    private void Play(string name)
    {
        SoundHelper.OTAPlaySound(name);
        Server.Last.Arrive();
    }

    private sealed class FakeMiddleware : ISoundMiddleware
    {
        public List<string> Posted { get; } = [];

        public List<string> Held { get; } = [];

        public List<string> Events { get; } = [];

        public ViewObject Manager { get; } = new("Audio", World.Root);

        public IEnumerable<string> EventNames => Events;

        public bool PostEvent(string eventName, SoundEventAction action)
        {
            Posted.Add($"{action} {eventName}");
            return true;
        }

        public void Load(ViewObject sounds, string destination) => Held.Add($"{destination}_{sounds.Name}");

        public void Unload(string name) => Held.Remove(name);

        public Component GroupOf(ViewObject sounds) => sounds.GetOrAdd<SoundSource>();

        public bool IsPlaying(Component group) => true;
    }
}
