namespace Game.Tests.Assets.Audio;

public sealed class SoundHelperTests : SoundTest
{
    private static SoundSource Music => Source("BgmPlayer");

    [Fact]
    public void SwitchesAreOnUntilThePlayerTurnsThemOff()
    {
        SoundHelper.PlaySFX("ui_tap");
        Assert.True(Source("SfxPlayer0").IsPlaying);
        Assert.True(SoundHelper.PlayBG("mus_loading"));
        Assert.True(Music.IsPlaying);

        Preferences.SetInt("sfx", 0);
        Preferences.SetInt("music", 0);
        SoundHelper.PlaySFX("ui_tap");
        Assert.False(Source("SfxPlayer1").IsPlaying);
        Assert.False(SoundHelper.PlayBG("mus_one"));
        Assert.Equal("mus_loading", Music.Clip!.Name);

        SoundHelper.StopBG();
        Assert.False(Music.IsPlaying);
    }

    [Fact]
    public void EffectsTakeTheirSourcesInTurn()
    {
        foreach (string? name in new[] { "sfx_long", null, "" })
            SoundHelper.PlaySFX(name);
        for (int i = 1; i < 10; i++)
            SoundHelper.PlaySFX("ui_tap");
        Assert.Equal("sfx_long", Source("SfxPlayer0").Clip!.Name);

        SoundHelper.PlaySFX("ui_tap");
        Assert.Equal("ui_tap", Source("SfxPlayer0").Clip!.Name);
    }

    [Fact]
    public void TheSameMusicGoesOnAndStartsAnewOnlyAfterAStop()
    {
        SoundHelper.PlayBG("mus_one");
        Frames(3);
        SoundHelper.PlayBG("mus_one");
        Assert.Equal(0.1, Music.Time, 3);
        Assert.Equal("mus_one", SoundHelper.BGEventRecord);

        SoundHelper.PauseBG();
        Frames(3);
        SoundHelper.ContinueBG();
        Assert.Equal(0.1, Music.Time, 3);

        SoundHelper.PauseBG();
        SoundHelper.PlayBG("mus_one");
        Assert.True(Music.IsPlaying);
        Assert.Equal(0.1, Music.Time, 3);

        SoundHelper.StopBG();
        SoundHelper.PlayBG("mus_one");
        Assert.Equal(0, Music.Time);
        Frames(40);
        Assert.True(Music.IsPlaying);
    }

    [Theory]
    [InlineData(ClanType.VALMOOR, "mus_home_valmoor")]
    [InlineData(ClanType.ZIDAR, "mus_home_zidar")]
    [InlineData(ClanType.DEMON, "mus_home_zidar")]
    public void HomeSoundsLikeThePlayersClan(int clan, string music)
    {
        ApplicationFacade.Instance.RegisterProxy(new PlayerInfoProxy { Data = new PlayerInfo { clan = clan } });
        SoundHelper.PlayDefaultBG();
        Assert.Equal(music, Music.Clip!.Name);
    }

    [Fact]
    public void MusicWaitsForItsBundleWhileTheOldGoesOn()
    {
        SoundHelper.PlayBG("mus_loading");
        SoundHelper.PlayBG("mus_far");
        SoundHelper.PlaySFX("sfx_far");
        Assert.Equal("mus_loading", Music.Clip!.Name);
        Assert.Equal("https://content/audio/audio.brix", Assert.Single(Server.Opened).Address);

        Server.Last.Arrive("mus_far", "sfx_far");
        Assert.Equal("mus_far", Music.Clip!.Name);
        SoundHelper.PlaySFX("sfx_far");
        SoundHelper.PlaySFX("sfx_nowhere");
        Assert.Equal("sfx_far", Source("SfxPlayer1").Clip!.Name);
        Assert.Single(Server.Opened);
    }

    public static TheoryData<string> ChangesOfMind => ["stop", "back", "off"];

    [Theory]
    [MemberData(nameof(ChangesOfMind))]
    public void MusicThatIsNoLongerWantedDoesNotStart(string change)
    {
        SoundHelper.PlayBG("mus_loading");
        SoundHelper.PlayBG("mus_far");
        if (change == "stop")
            SoundHelper.StopBG();
        else if (change == "back")
            SoundHelper.PlayBG("mus_loading");
        else
            Preferences.SetInt("music", 0);

        Server.Last.Arrive("mus_far");
        Assert.Equal("mus_loading", Music.Clip!.Name);
        Assert.Equal(change != "stop", Music.IsPlaying);
    }

    [Fact]
    public void AFailedDownloadIsTriedAgainByTheNextSound()
    {
        SoundHelper.PlayBG("mus_far");
        Server.Last.Fail();
        SoundHelper.PlaySFX("sfx_far");
        Assert.Equal(2, Server.Opened.Count);

        Server.Last.Arrive("mus_far");
        Assert.Equal("mus_far", Music.Clip!.Name);
    }

    [Fact]
    public void ARestartKeepsTheSourcesAndFetchesTheBundleAnew()
    {
        var before = Music;
        SoundHelper.PlaySFX("sfx_far");
        var old = Server.Last;
        SoundHelper.Init();
        SoundHelper.PlaySFX("sfx_far");
        Assert.Equal(2, Server.Opened.Count);

        old.Arrive("sfx_far");
        SoundHelper.PlaySFX("sfx_far");
        Assert.Null(Source("SfxPlayer2").Clip);
        Assert.Same(before, Music);
        Assert.Equal(11, World.Find("AudioRoot")!.GetAll<SoundSource>().Count);
    }
}
