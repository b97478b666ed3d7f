namespace Game.App.Container;

/// <summary>The developers' log on the screen. It is shown only while they watch the game.</summary>
public sealed class ScreenLog : Component
{
    private const int MostLines = 21;

    private readonly Queue<string> lines = new();

    public void Write(string line)
    {
        if (lines.Count == MostLines)
            lines.Dequeue();
        lines.Enqueue(line);
        Get<Label>()!.Text = string.Concat(lines.Select(static l => l + "\n"));
    }
}
