namespace Game.Asleep.Widgets.Visuals;

/// <summary>Steps its sprite through all sprites of the atlas whose names begin alike; rests until it is played.</summary>
public sealed class EXT_SpriteAnimation : FrameAnimation
{
    public EXT_SpriteAnimation()
    {
        PlaysOnShow = false;
        MakesPixelPerfect = true;
    }

    [NotCopied]
    public int framesPerSecond
    {
        get => (int)Rate;
        set => Rate = value;
    }

    [NotCopied]
    public string namePrefix
    {
        get => Prefix;
        set => Prefix = value;
    }

    /// <summary>Shows the object and plays from the first frame; less than one loop plays without end.</summary>
    public void Play(int loopCount, bool showOnEnd = true)
    {
        SetActive(true);
        Loops = Math.Max(loopCount, 0);
        HidesAtEnd = !showOnEnd;
        Play();
    }

    public void SetFrame(int index) => FrameIndex = index;

    protected override void FirstShown()
    {
        if (!IsPlaying)
            SetFrame(0);
    }
}
