using System.Numerics;
using Host;

namespace Game.Tests.Ui;

/// <summary>Shows views as a player sees them; fails when the engine logged an error.</summary>
public abstract class UiTest : IDisposable
{
    /// <summary>The middle of the screen.</summary>
    protected static readonly Vector2 Middle = new(640, 360);

    protected GameHost Host { get; } = new();

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(Host.Errors);
    }

    /// <summary>Shows a view written here, around the middle of the screen, and gives its root's component.</summary>
    protected static T Show<T>(string view) where T : class
    {
        var problems = new List<ViewProblem>();
        var template = ViewReader.Read("Test.xml", view, problems)!;
        Assert.Empty(problems);
        return ViewScene.Show(template, isPart: true).GetInChildren<T>(hiddenToo: true)!;
    }

    protected void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Host.Step();
    }
}
