namespace Engine.Time;

/// <summary>
/// What a player who looks elsewhere wants to hear of. While the game is paused no frame passes, so the program asks for
/// what is due by itself.
/// </summary>
public static class Reminders
{
    private static readonly List<(double Due, string Text)> waiting = [];

    /// <summary>Shows a text outside the game, set by the program; none where the system has no way to.</summary>
    public static Action<string>? Shower { get; set; }

    public static void Add(string text, float seconds) => waiting.Add((Clock.Source.Seconds + seconds, text));

    public static void Clear() => waiting.Clear();

    /// <summary>Shows what has come due, each once.</summary>
    public static void ShowDue()
    {
        for (int i = 0; i < waiting.Count; i++)
        {
            if (waiting[i].Due > Clock.Source.Seconds)
                continue;
            Shower?.Invoke(waiting[i].Text);
            waiting.RemoveAt(i--);
        }
    }
}
