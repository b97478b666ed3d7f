namespace LocalServer.GuildWar.Classes;

/// <summary>A player's class, how far each class has come, and the talents learnt.</summary>
public sealed class Schooling
{
    /// <summary>1 warrior, 2 mage, 3 ranger, 4 monk.</summary>
    public int Class { get; set; } = 1;

    /// <summary>By class; one that has never gained anything is missing.</summary>
    public Dictionary<int, Standing> Standings { get; set; } = [];

    /// <summary>By talent: the last upgrade that was paid for.</summary>
    public Dictionary<int, Lesson> Lessons { get; set; } = [];

    public Standing StandingOf(int playerClass) => Standings.GetValueOrDefault(playerClass) ?? new Standing(Level: 1, Experience: 0);

    public int LevelOf(Talent talent, long now) =>
        Lessons.GetValueOrDefault(talent.Id) is { } lesson ? lesson.Level - (lesson.IsRunning(now) ? 1 : 0) : 0;

    public Lesson? Running(Talent talent, long now) => Lessons.GetValueOrDefault(talent.Id) is { } lesson && lesson.IsRunning(now) ? lesson : null;

    /// <param name="Experience">Gathered in this level.</param>
    public sealed record Standing(int Level, int Experience);

    /// <param name="Level">The talent has it from the end on.</param>
    public sealed record Lesson(int Level, long Start, long End)
    {
        public bool IsRunning(long now) => now < End;
    }
}
