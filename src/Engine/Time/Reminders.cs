namespace Engine.Time;

/// <summary>
/// What a player who looks elsewhere wants to hear of. While the game is paused no frame passes, so the program asks for
/// what is due by itself.
/// </summary>
public static class Reminders
{
    private static readonly List<(double Due, string Text)> Waiting = [];

    /// <summary>Shows a text outside the game, set by the program; none where the system has no way to.</summary>
    public static Action<string>? Shower { get; set; }

    public static void Add(string text, float seconds) => Waiting.Add((Clock.Source.Seconds + seconds, text));

    public static void Clear() => Waiting.Clear();

    /// <summary>Shows what has come due, each once.</summary>
    public static void ShowDue()
    {
        for (int i = 0; i < Waiting.Count; i++)
        {
            if (Waiting[i].Due > Clock.Source.Seconds)
                continue;
            Shower?.Invoke(Waiting[i].Text);
            Waiting.RemoveAt(i--);
        }
    }
}
