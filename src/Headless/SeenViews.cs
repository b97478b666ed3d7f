namespace Headless;

/// <summary>Notes which view files the player has seen something of.</summary>
public sealed class SeenViews : IDisposable
{
    // As for the inspector: walking the whole tree costs more than a frame does.
    private const int FramesBetweenLooks = 8;

    private readonly GameHost game;
    private readonly ICollection<string> files;
    private int frames;

    /// <param name="game">The game that is watched.</param>
    /// <param name="files">Gets their names, each once.</param>
    public SeenViews(GameHost game, ICollection<string> files)
    {
        // Views that were kept don't know their files, also those that a host before this one has left in memory.
        Resources.Reload();
        this.files = files;
        this.game = game;
        game.Stepped += OnStepped;
    }

    public void Dispose() => game.Stepped -= OnStepped;

    private void OnStepped()
    {
        if (++frames % FramesBetweenLooks == 0)
            Look(World.Root);
    }

    private void Look(ViewObject thing)
    {
        if (!thing.Shown)
            return;
        foreach (string file in thing.Files)
        {
            if (!files.Contains(file) && thing.GetAll<Widget>().Exists(Sight.IsSeen))
                files.Add(file);
        }

        foreach (var child in thing.Children)
            Look(child);
    }
}
