namespace Engine.Tweens;

/// <summary>Plays clips on its object and the objects below it, one at a time.</summary>
public class ClipPlayer : Component
{
    public List<Clip> Clips = [];

    /// <summary>What is played without a name; by default the first clip.</summary>
    public Clip? DefaultClip;

    /// <summary>Plays the default clip each time the object appears.</summary>
    public bool PlaysOnShow;

    /// <summary>
    /// The method that hears of each clip's end, once, also when the clip is missing: for ends that unlock the screen.
    /// </summary>
    public string EndMethod = "";

    /// <summary>A clip came to its end; gives its name.</summary>
    public event Action<string>? Ended;

    /// <summary>Seconds from the start of the clip that plays or was played last.</summary>
    public float Time { get; set; }

    /// <summary>The length of the clip that plays or was played last.</summary>
    public float Length => 0;

    /// <summary>From the start, with a speed below 0 from the end. Another clip that plays is stopped.</summary>
    public void Play(string? name = null, float speed = 1f) => Ended?.Invoke(name ?? "");

    /// <summary>The same with a method for this clip's end in place of <see cref="EndMethod"/>.</summary>
    public void Play(string? name, string endMethod, float speed = 1f) { }

    /// <summary>From the end to the start.</summary>
    public void PlayBackward(string? name = null, float speed = 1f) { }

    /// <summary>Leaves everything as it is; no end is told.</summary>
    public void Stop() { }

    /// <summary>Puts everything to the clip's start; one that plays goes on from there.</summary>
    public void Rewind() { }

    public bool IsPlaying(string? name = null) => false;

    /// <summary>A factor for each play of a clip, or of all clips, from now on.</summary>
    public void SetSpeed(float speed, string? name = null) { }
}
