namespace Game.Tests.Assets.Audio;

public sealed class SoundManagerTests : SoundTest
{
    private static SoundManager Manager => SoundManager.Instance;

    [Fact]
    public void ASoundWaitsForThoseOfHigherPriorityOnItsChannel()
    {
        var ended = new List<SoundManager.Sound>();
        Manager.SoundComplete += ended.Add;
        var first = Manager.PlaySound("ui_tap", "0", 0, false);
        var second = Manager.PlaySound("sfx_long", "0", 5, false);
        Manager.PlaySound("mus_one", "1", 9, true);

        Frames(2);
        Assert.Equal(["ui_tap", "mus_one"], Playing());
        Frames(32);
        Assert.Equal(["sfx_long", "mus_one"], Playing());
        Frames(32);
        Assert.Equal([first, second], ended);
        Assert.Equal(["mus_one"], Playing());
    }

    [Fact]
    public void AMissingSoundIsTheCallersMistake() =>
        Assert.Throws<ArgumentException>(() => Manager.PlaySound("nothing", null, 0, false));

    [Fact]
    public void TheProxysListPlaysRoundAndRoundAndUnmutesTheMusic()
    {
        var proxy = new SoundProxy();
        ApplicationFacade.Instance.RegisterMediator(new SoundMediator(Manager));
        proxy.SetChannelMuteStatus(SoundChannel.BGM, true);
        Assert.True(Manager.GetChannelMuteStatus("1"));

        var heard = new List<string>();
        proxy.PlayMainBGM(["one", "two", "three"]);
        for (int i = 0; i < 4; i++)
        {
            Frames(2);
            heard.AddRange(Playing());
            proxy.PlayMainBGM((IEnumerable<string>?)null);
        }

        Assert.Equal(["mus_one", "mus_two", "mus_three", "mus_one"], heard);
        Assert.False(Manager.GetChannelMuteStatus("1"));
    }

    private IEnumerable<string> Playing() =>
        Manager.Object.Components.OfType<SoundSource>().Where(source => source.IsPlaying).Select(source => source.Clip!.Name);
}
