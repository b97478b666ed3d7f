namespace Engine.Widgets;

/// <summary>
/// Shows one frame after another: on a <see cref="Sprite"/> the sprites with the given names or prefix, on a
/// <see cref="Picture"/> built-in pictures or the cells of a sheet.
/// </summary>
public class FrameAnimation : Component
{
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

    public bool HidesAtEnd { get; set; }

    /// <summary>Takes each sprite's natural size.</summary>
    public bool MakesPixelPerfect { get; set; }

    public int FrameIndex { get; set; }

    public int FrameCount => 0;

    public bool IsPlaying { get; private set; }

    public event Action<FrameAnimation>? Finished;

    public void Play() => Finished?.Invoke(this);

    public void Stop() => IsPlaying = false;
}
