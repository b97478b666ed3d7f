namespace Game.Tests.Ui.Countdowns;

public sealed class CountDownTests : UiTest
{
    private readonly List<string> told = [];

    private static (CountDown Counter, Label Label) Make(string settings = "")
    {
        var counter = Show<CountDown>($"<Label size=\"20\"><with.CountDown {settings}/></Label>");
        return (counter, counter.Get<Label>()!);
    }

    [Theory]
    [InlineData(90, "", "89")]
    [InlineData(90, "timeFormat='HOUR_MINUTE_SECOND'", "0:01:29")]
    [InlineData(90000, "timeFormat='HOUR_MINUTE_SECOND'", "0:59:59")]
    [InlineData(90000, "bAutoChangeFormat='true'", "1d 0h 59m")]
    [InlineData(86400, "bAutoChangeFormat='true'", "23:59:59")]
    [InlineData(3725, "timeFormat='HOUR_Minute' timeColorLimit='9999' colorStr='[FF0000]'", "1h 02m")]
    [InlineData(60, "timeColorLimit='60' colorStr='[FF0000]' prefix='in ' suffix=' s'", "in [FF0000]59 s")]
    [InlineData(61, "timeColorLimit='60' colorStr='[FF0000]'", "60")]
    public void TheTimeIsWrittenAsTheViewSays(float seconds, string settings, string text)
    {
        var (counter, label) = Make(settings);
        counter.CountDownSecond = seconds;
        Host.Step();

        Assert.Equal(text, label.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheEndIsToldOnceAndHidesTheLabelIfWanted(bool realTime)
    {
        var (counter, label) = Make($"bRealTime='{realTime}' bEndHide='true'");
        counter.SetCountDown(2, thing => told.Add(thing.Name));
        Host.Step(1.8f);
        Assert.Equal("0", label.Text);
        Assert.Empty(told);
        Host.Step(2);

        Assert.Single(told);
        Assert.False(label.Object.Active);

        counter.SetCountDown(2, null);
        Assert.True(label.Object.Active);
    }

    [Fact]
    public void ATimeThatEndsWhileTheMachineSleepsReadsNothingLeft()
    {
        var (counter, label) = Make("timeFormat='HOUR_MINUTE_SECOND'");
        counter.CountDownSecond = 3600;
        Host.Step();
        Host.Time.PassTo(Host.Time.UtcNow.AddHours(10));
        Host.Step();

        Assert.Equal("0:00:00", label.Text);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-5)]
    public void ATimeThatIsOverRunsTheGivenActionAndNotTheOneBefore(float seconds)
    {
        var counter = Make().Counter;
        counter.SetCountDown(10, _ => told.Add("before"));
        counter.SetCountDown(seconds, _ => told.Add("given"));
        Host.Step(12);

        Assert.Equal(["given"], told);
    }

    [Fact]
    public void AnActionMayStartTheNextTime()
    {
        var counter = Make().Counter;
        counter.SetCountDown(1, _ => counter.SetCountDown(1, _ => told.Add("second")));
        Host.Step(2.2f);

        Assert.Equal(["second"], told);
    }

    [Fact]
    public void SecondsAreToldToEachHandlerOnceUntilNothingIsLeft()
    {
        var counter = Show<DownCounting>("<DownCounting/>");
        EventHandler<SimpleEventArgs> hear = (_, args) => told.Add($"{args.data}");
        counter.updateHandler += hear;
        counter.updateHandler += hear;
        counter.timeSecs = 5;
        Host.Step(8);
        Assert.Equal(["4", "3", "2", "1", "0"], told);

        told.Clear();
        counter.timeSecs = -3;
        Host.Step(2);
        Assert.Equal(["0"], told);
    }

    [Fact]
    public void ATimerLabelCallsBackOnce()
    {
        var timer = Show<TimerLabel>("<Label size='20'><with.TimerLabel/></Label>");
        timer.Init(3725, () => told.Add("over"));
        Host.Step();
        Assert.Equal("01:02:04", timer.Get<Label>()!.Text);

        timer.Init(0.5f, () => told.Add("short"));
        Host.Step(2);
        Assert.Equal(["short"], told);
    }

    [Theory]
    [InlineData(120, "01:59")]
    [InlineData(300, "04:59")]
    public void PointsComeBackOneAfterAnother(int untilNext, string first)
    {
        var label = Show<TimeRecoverLabel>("<recovery/>");
        label.Init(3, 5, 300, untilNext);
        Host.Step(5);
        label.Init(3, 5, 300, untilNext);
        Host.Step();
        Assert.Equal(("3/5", first), (label.lb_value!.Text, label.countdown_value!.Text));

        Host.Step(untilNext + 0.1f);
        Assert.Equal(("4/5", "04:59"), (label.lb_value.Text, label.countdown_value.Text));

        Host.Step(301);
        Assert.Equal(("5/5", 0f), (label.lb_value.Text, label.countdown_value.Alpha));
    }

    [Fact]
    public void ValueAndTimeTakeTurnsInOnePlace()
    {
        var label = Show<TimeRecoverLabel>("<recovery/>");
        label.Init(3, 5, 300, 120);
        var turns = new List<float>();
        for (int i = 0; i < 4; i++)
        {
            Host.Step(5);
            Assert.Equal(1, label.lb_value!.Alpha + label.countdown_value!.Alpha);
            turns.Add(label.countdown_value.Alpha);
        }

        Assert.Equal(turns[0], turns[2]);
        Assert.NotEqual(turns[0], turns[1]);
    }
}
