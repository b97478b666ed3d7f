namespace Game.Tests.Ui.Numbers;

public sealed class NumberTests : UiTest
{
    private const string JumpingLabel = "<Label size='20'><with.JumpingNumber/></Label>";

    [Theory]
    [InlineData(0, 100, "16 32 48 64 80 96 100 100")]
    [InlineData(0, 3, "1 2 3 3")]
    [InlineData(9, 7, "8 7 7")]
    [InlineData(0, 0, "0 0")]
    [InlineData(5, -1, "")]
    public void ANumberArrivesInSixFrames(long from, long to, string frames)
    {
        var number = Show<JumpingNumber>(JumpingLabel);
        if (from > 0)
            number.SetInstantly($"{from}", from);
        number.number = to;
        string[] wanted = frames.Split(' ');

        Assert.Equal(wanted, Watch(number.lb_number!, wanted.Length));
    }

    [Fact]
    public void ARangeAndAFractionKeepTheirMarks()
    {
        var number = Show<JumpingNumber>(JumpingLabel);
        number.floatNumber = 12.5f;
        Assert.Equal(["2.5", "4.5", "6.5", "8.5", "10.5", "12.5", "12.5"], Watch(number.lb_number!, 7));

        number.SetInstantly("");
        number.HasPlusSymbol = true;
        number.HasPercent = true;
        number.number = 10;
        number.maxNumber = 20;
        Assert.Equal("+10 ~ +20%", Watch(number.lb_number!, 12).Last());
    }

    [Theory]
    [InlineData(0, 0f)]
    [InlineData(0.2f, 0.2f)]
    [InlineData(1.5f, 1f)]
    public void ABarArrivesInEightFrames(float to, float end)
    {
        var bar = Show<HpSlider>("<bar><with.HpSlider/></bar>");
        bar.SetValue(0.6f, 0);
        Host.Step();
        bar.sliderValue = to;
        Host.Step(6 / 30f);
        Assert.NotEqual(end, bar.slider!.Value, 0.001f);
        Host.Step();

        Assert.Equal(end, bar.slider.Value, 0.0001f);
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(100, -3)]
    public void ARollingNumberNeedsItsTimeAndNeverOvershoots(int from, int to)
    {
        var number = Show<EXT_BounceNum>("<Label size='20'><with.EXT_BounceNum/></Label>");
        number.ResetTo(from);
        number.SetNumber(to, 2);
        var shown = Watch(number.Get<Label>()!, 75).ConvertAll(int.Parse);

        Assert.All(shown, value => Assert.InRange(value, Math.Min(from, to), Math.Max(from, to)));
        Assert.NotEqual(to, shown[50]);
        Assert.Equal(to, shown[^1]);
    }

    [Fact]
    public void ATextIsTypedWithItsLineBreaksAndEndsWithItsColours()
    {
        var writer = Show<EXT_PrintWriter>("<Label size='20' lineWidth='120'><with.EXT_PrintWriter/></Label>");
        var label = writer.Get<Label>()!;
        const string text = "A light [FF0000]behind[-] the gate";
        writer.SetText(text);
        Assert.Equal("", label.Text);
        Host.Step(0.2f);
        Assert.StartsWith("A", label.Text);
        Assert.False(writer.IsFinished);
        Host.Step(0.5f);
        Assert.Contains('\n', label.Text);

        Host.Step(1);
        Assert.True(writer.IsFinished);
        Assert.Equal(text, label.Text);

        writer.SetText("abc");
        writer.Finish();
        Host.Step(1);
        Assert.Equal("abc", label.Text);
    }

    [Fact]
    public void ALabelWaitsForTheServersTextsUnlessItTakesBuiltInOnes()
    {
        var server =
            Show<DUILocalize>("<Label size='20' text='old'><with.DUILocalize key='shop.left' prefix='(' postfix=')' toUpper='true'/></Label>");
        var builtIn = Show<DUILocalize>("<Label size='20' text='old'><with.DUILocalize key='common.cancel' bLocalString='true'/></Label>");
        Assert.Equal(("old", "Cancel"), (server.Get<Label>()!.Text, builtIn.Get<Label>()!.Text));

        DataStr.initData(new Dictionary<string, object?> { ["shop"] = new Dictionary<string, object?> { ["left"] = "{0} left" } });
        server.SetReplacement("3");
        server.OnLocalize();
        Assert.Equal("(3 LEFT)", server.Get<Label>()!.Text);
    }

    /// <summary>What a label shows in each of the next frames.</summary>
    private List<string> Watch(Label label, int frames)
    {
        var shown = new List<string>();
        for (int i = 0; i < frames; i++)
        {
            Host.Step();
            shown.Add(label.Text);
        }

        return shown;
    }
}
