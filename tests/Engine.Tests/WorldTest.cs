namespace Engine.Tests;

/// <summary>A test with an empty world of its own; it fails when the engine logged an error.</summary>
public abstract class WorldTest : IDisposable
{
    private readonly List<string> errors = [];

    protected WorldTest()
    {
        World.Reset();
        Log.Written += Hear;
    }

    protected ViewObject Root { get; } = new("Test");

    /// <summary>Errors that the test expected; it takes them out itself.</summary>
    protected List<string> Errors => errors;

    public virtual void Dispose()
    {
        Log.Written -= Hear;
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    protected static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            World.Step(Clock.NominalFrame);
            World.EndFrame();
        }
    }

    private void Hear(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            errors.Add(message);
    }
}
