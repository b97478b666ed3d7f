using System.Numerics;

namespace Game.Tests.Ui.Numbers;

public sealed class PickerTests : UiTest
{
    [Theory]
    [InlineData(10, 1, 10, "")]
    [InlineData(1, -1, 1, "")]
    [InlineData(3, 20, 10, "")]
    [InlineData(0, 5, 8, "minClamp='8'")]
    [InlineData(9, -2, 1, "minClamp='8'")]
    public void StepsStayWithinTheLimits(int from, int step, int to, string settings)
    {
        var picker = Show<NumberAdjustmentController>($"<picker min='1' max='10' {settings}/>");
        picker.SetCurrent(from);
        picker.ChangeCount(step);

        Assert.Equal(to, picker.CurrentValue);
        Assert.Equal((to > 1, to < 10), (picker.MinusButton!.isEnabled, picker.PlusButton!.isEnabled));
    }

    [Fact]
    public void ARefusedIncreaseLeavesTheNumberAndIsTold()
    {
        var picker = Show<NumberAdjustmentController>("<picker/>");
        var refused = new List<int>();
        picker.OnValueChangedCheck = value => value <= 2;
        picker.ValueIsNotLegalCallBack = refused.Add;
        for (int i = 0; i < 4; i++)
            Host.Tap("PlusButton");

        Assert.Equal(2, picker.CurrentValue);
        Assert.Equal([2, 2], refused);
    }

    [Fact]
    public void AHeldButtonRunsFasterAndFasterUntilItIsLetGo()
    {
        var picker = Show<NumberAdjustmentController>("<picker/>");
        Host.Tap("PlusButton");
        Assert.Equal(1, picker.CurrentValue);

        var plus = Pointer.Position;
        int first = Hold(1);
        int second = Hold(2);
        Assert.True(first > 15, $"only {first}");
        Assert.True(second > first * 3, $"{first}, then {second}");

        int before = picker.CurrentValue;
        Host.Step(2);
        Assert.Equal(before, picker.CurrentValue);
        // However long the other button was held, a tap is one step.
        Host.Tap("MinusButton");
        Assert.Equal(before - 1, picker.CurrentValue);

        int Hold(float seconds)
        {
            int start = picker.CurrentValue;
            Pointer.Feed(plus, true);
            Host.Step(seconds);
            int shown = picker.CurrentValue;
            Pointer.Feed(plus, false);
            Host.Step();
            Assert.Equal(shown, picker.CurrentValue);
            return shown - start;
        }
    }

    [Fact]
    public void EachSlowClickIsOneStep()
    {
        var picker = Show<NumberAdjustmentController>("<picker/>");
        Host.Tap("PlusButton");
        for (int i = 0; i < 3; i++)
        {
            Pointer.Feed(Pointer.Position, true);
            Host.Step(0.25f);
            Pointer.Feed(Pointer.Position, false);
            Host.Step();
        }

        Assert.Equal(4, picker.CurrentValue);
    }

    [Fact]
    public void TheMaxButtonLeadsToBothEnds()
    {
        var picker = Show<NumberAdjustmentController>(
            "<group size='400 60'><picker id='p' min='1' max='5' at='-100 0'/><maxButton name='Max' picker='p' at='150 0'/></group>");
        picker.SetCurrent(3);
        Host.Tap("Max");
        Assert.Equal(5, picker.CurrentValue);
        Host.Tap("Max");
        Assert.Equal(1, picker.CurrentValue);

        picker.Max = 1;
        picker.SetCurrent(1);
        Assert.False(Host.Get<PictureButton>("Max").isEnabled);
    }

    [Fact]
    public void ThePadTakesNoDigitBeyondTheLargestNumber()
    {
        var pad = Show<NumberKeyboard>("<numberPad/>");
        var confirmed = new List<int>();
        pad.onConfirm += confirmed.Add;
        pad.SetContent(250);
        string idle = pad.labelContent.Text;

        foreach (int digit in new[] { 2, 5, 9 })
            pad.objNums[digit].Send("OnClick");
        Assert.Equal("25", pad.labelContent.Text);
        Host.Tap("C");
        Host.Tap("OK");
        Assert.Equal([2], confirmed);
        Assert.Equal(idle, pad.labelContent.Text);
        Host.Tap("OK");
        Assert.Single(confirmed);

        pad.SetContent(5);
        pad.objNums[9].Send("OnClick");
        Assert.Equal(pad.labelContent.Text, DataStr.getString("auction.maximumbid", 5));
    }
}
