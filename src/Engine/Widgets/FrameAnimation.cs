namespace Engine.Widgets;

/// <summary>
/// Shows one frame after another: on a <see cref="Sprite"/> the sprites with the given names or prefix, on a
/// <see cref="Picture"/> built-in pictures by their paths or the cells of a sheet.
/// </summary>
public class FrameAnimation : Component
{
    private readonly List<string> found = [];
    private Atlas? foundIn;
    private string? foundFor;
    private float elapsed;
    private int loopsDone;
    private int frameIndex;

    /// <summary>Frames a second.</summary>
    public float Rate { get; set; } = 30f;

    /// <summary>Names of the frames; empty: all sprites of the atlas with the prefix, or the cells of the sheet.</summary>
    public List<string> Frames { get; set; } = [];

    public string Prefix { get; set; } = "";

    /// <summary>Cells of the sheet, which are read from the top left, row by row.</summary>
    public int Columns { get; set; } = 1;

    public int Rows { get; set; } = 1;

    /// <summary>How often it plays; 0 without end.</summary>
    public int Loops { get; set; }

    public bool PlaysOnShow { get; set; } = true;

    /// <summary>Hides the object after the last frame, which stays otherwise.</summary>
    public bool HidesAtEnd { get; set; }

    /// <summary>Gives the widget each frame's natural size.</summary>
    public bool MakesPixelPerfect { get; set; }

    /// <summary>The frame that is shown.</summary>
    [NotCopied]
    public int FrameIndex
    {
        get => frameIndex;
        set => Show(value);
    }

    public int FrameCount => Names is { Count: > 0 } names ? names.Count
        : Get<Widget>() is Picture ? Math.Max(Columns, 1) * Math.Max(Rows, 1) : 0;

    public bool IsPlaying { get; private set; }

    /// <summary>After the last frame of the last loop.</summary>
    public event Action<FrameAnimation>? Finished;

    private List<string> Names => Frames.Count > 0 || Get<Sprite>() is not { } sprite ? Frames : FindByPrefix(sprite.Atlas ?? Pictures.Sprites);

    /// <summary>Plays from the first frame.</summary>
    public void Play()
    {
        elapsed = 0;
        loopsDone = 0;
        IsPlaying = true;
        Show(0);
    }

    protected internal override void Enabled()
    {
        if (PlaysOnShow)
            Play();
    }

    protected internal override void Frame()
    {
        int count = IsPlaying ? FrameCount : 0;
        if (count < 2)
            return;
        elapsed += Clock.FrameTime;
        float frameTime = Rate > 0 ? 1f / Rate : 0f;
        // A little grace, or rounding would now and then hold a frame twice as long.
        while (IsPlaying && elapsed + Clock.FrameTime * 0.01f >= frameTime)
        {
            elapsed = Rate > 0 ? elapsed - frameTime : 0;
            Advance(count);
            if (Rate <= 0)
                break;
        }
    }

    private void Advance(int count)
    {
        if (frameIndex + 1 < count)
        {
            Show(frameIndex + 1);
            return;
        }

        loopsDone++;
        if (Loops <= 0 || loopsDone < Loops)
        {
            Show(0);
            return;
        }

        IsPlaying = false;
        if (HidesAtEnd)
            SetActive(false);
        Finished?.Invoke(this);
    }

    private void Show(int index)
    {
        if (index < 0 || index >= FrameCount)
            return;
        frameIndex = index;
        var widget = Get<Widget>();
        switch (widget)
        {
            case Sprite sprite:
                sprite.SpriteName = Names[index];
                break;
            case Picture picture when Frames.Count > 0:
                picture.Path = Frames[index];
                break;
            case Picture picture:
                picture.UvRect = Cell(index);
                break;
        }

        if (MakesPixelPerfect)
            widget?.MakePixelPerfect();
    }

    private Box2 Cell(int index)
    {
        float width = 1f / Math.Max(Columns, 1);
        float height = 1f / Math.Max(Rows, 1);
        float left = index % Math.Max(Columns, 1) * width;
        float top = 1f - index / Math.Max(Columns, 1) * height;
        return new Box2(left, top - height, left + width, top);
    }

    private List<string> FindByPrefix(Atlas atlas)
    {
        if (foundIn == atlas && foundFor == Prefix)
            return found;
        foundIn = atlas;
        foundFor = Prefix;
        found.Clear();
        foreach (string name in atlas.SpriteNames)
        {
            if (name.StartsWith(Prefix, StringComparison.OrdinalIgnoreCase))
                found.Add(name);
        }

        return found;
    }
}
