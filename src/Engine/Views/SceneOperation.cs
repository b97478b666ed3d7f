namespace Engine.Views;

/// <summary>A scene on its way into the world: first its files are read, a few in each frame, then it appears at once.</summary>
public sealed class SceneOperation : IOperation
{
    private const int FilesPerFrame = 4;

    private readonly string name;
    private readonly bool additive;
    private readonly IReadOnlyList<string> files;
    private int read;

    internal SceneOperation(string name, bool additive)
    {
        this.name = name;
        this.additive = additive;
        // What is kept is there in a moment.
        files = KeptViews.Has(name) ? [] : ViewFiles.WithReferences(name);
    }

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1f : (float)read / (files.Count + 1);

    /// <summary>The scene's object once it is done; none when there is no such scene.</summary>
    public ViewObject? Scene { get; private set; }

    internal void Step()
    {
        for (int i = 0; i < FilesPerFrame; i++)
        {
            if (read == files.Count)
            {
                Scene = Scenes.LoadNow(name, additive);
                IsDone = true;
                return;
            }

            Resources.Template(files[read++]);
        }
    }
}
