using Host;

namespace Game.Tests.Ui;

/// <summary>Widgets without the game around them. Whatever is logged as an error fails the test.</summary>
public abstract class WidgetTest : IDisposable
{
    protected GameHost Game { get; } = new();

    public void Dispose()
    {
        string[] errors = [.. Game.Errors];
        Game.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>Shows a view that is written in the test.</summary>
    protected static T Show<T>(string xml) where T : class
    {
        var problems = new List<ViewProblem>();
        ViewObject template = ViewReader.Read("Test.xml", xml, problems)!;
        Assert.Empty(problems);
        return TestScene.Show(template, isPart: true).GetInChildren<T>(hiddenToo: true)!;
    }

    /// <summary>What a label shows in each of the next frames.</summary>
    protected List<string> Watch(Label label, int frames)
    {
        var shown = new List<string>();
        for (int i = 0; i < frames; i++)
        {
            Game.Step();
            shown.Add(label.Text);
        }

        return shown;
    }
}
