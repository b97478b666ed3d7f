using Tour;

namespace Game.Tests;

public sealed class TourPlanTests
{
    [Fact]
    public void EveryClassOfStopsIsWalked()
    {
        var walked = typeof(TourPlanTests).Assembly.GetTypes()
            .Where(test => test.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(TourTest<>))
            .Select(test => test.BaseType!.GenericTypeArguments[0]);
        Assert.Empty(Stop.All.Select(stop => stop.Owner).Except(walked));
    }

    [Fact]
    public void NoTwoStopsShareAName() => Assert.DoesNotContain(Stop.All.CountBy(stop => stop.Name), name => name.Value > 1);

    [Fact]
    public void AStopFailsOnWhatAPlayerWouldNotice()
    {
        var stop = new Stop(new StopAttribute("broken"), typeof(TourPlanTests), visit =>
        {
            visit.Server.Trouble.Change("UserService.loadInfo", reply => reply["misspelt"] = 1);
            visit.Tap("Settings");
            Label[] labels =
                [.. visit.Find<SettingView>().Object.GetAll<PictureButton>().Select(button => button.GetInChildren<Label>()).OfType<Label>()];
            labels[0].Text = DataStr.getString("no.such.text");
            labels[1].LineWidth = 0;
            labels[1].Text = new string('W', 40);
            MainContainer.DisableTouch(true);
        });

        string faults = string.Join('\n', stop.Walk(new TourOptions()));

        Assert.All(["misspelt", "@_no.such.text", "is wider than", "Touch stays locked"], fault => Assert.Contains(fault, faults));
    }
}
