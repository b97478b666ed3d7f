namespace Engine.Tweens;

/// <summary>
/// Plays clips on its object and the objects below it, one at a time. A clip that runs once goes on while the object is
/// hidden, for its end may unlock the screen; loops rest then.
/// </summary>
public class ClipPlayer : Component, IMotion
{
    public List<Clip> Clips = [];

    /// <summary>What is played without a name; by default the first clip.</summary>
    public Clip? DefaultClip;

    /// <summary>Plays the default clip each time the object appears, unless one was started while it was hidden.</summary>
    public bool PlaysOnShow;

    /// <summary>
    /// The method that hears of each clip's end, also when the clip is missing; for ends that unlock the screen. A clip
    /// whose own events call it doesn't call it twice.
    /// </summary>
    [Calls(nameof(Receiver))] public string EndMethod = "";

    /// <summary>Whose method the end and the events call; by default the nearest component that has it.</summary>
    public Component? Receiver;

    private readonly Dictionary<string, float> speeds = [];
    private readonly List<DrivenTrack> tracks = [];
    private float speedOfAll = 1;
    private Clip clip = new();
    private string endMethod = "";
    private float speed;
    private float time;
    private int run;
    private bool isPlaying;
    private bool wasEndCalled;
    private bool wasStartedHidden;

    /// <summary>A clip that runs once came to its end, or was missing; gives its name.</summary>
    public event Action<string>? Ended;

    /// <summary>The clip that plays or was played last.</summary>
    public string CurrentClip => clip.Name;

    /// <summary>The length of <see cref="CurrentClip"/> in seconds.</summary>
    public float Length { get; private set; }

    /// <summary>
    /// Where <see cref="CurrentClip"/> stands, in seconds. Beyond its length it shows its end, so a clip that plays
    /// backward from there holds that first.
    /// </summary>
    public float Time
    {
        get => time;
        set
        {
            time = value;
            Show();
        }
    }

    bool IMotion.IsListed { get; set; }

    /// <summary>
    /// From the start, or with a speed below 0 from the end; switches the player on, too. What played until now stops
    /// without its end.
    /// </summary>
    public void Play(string? name = null, float speed = 1f) => Play(name, EndMethod, speed);

    /// <summary>The same with another method for this run's end in place of <see cref="EndMethod"/>.</summary>
    public void Play(string? name, string endMethod, float speed = 1f)
    {
        run++;
        clip = Find(name);
        Length = clip.FindLength();
        this.endMethod = endMethod;
        this.speed = speed;
        wasEndCalled = false;
        wasStartedHidden = !IsRunning;
        isPlaying = true;
        FindTracks();
        Time = speed < 0 ? Length : 0;
        On = true;
        Motions.Add(this);
    }

    /// <summary>From the end to the start.</summary>
    public void PlayBackward(string? name = null, float speed = 1f) => Play(name, -speed);

    /// <summary>Leaves everything as it is; no end is called.</summary>
    public void Stop()
    {
        run++;
        isPlaying = false;
    }

    /// <summary>Puts the clip to its start; if it plays it goes on from there.</summary>
    public void Rewind() => Time = 0;

    /// <summary>Whether this clip plays, or any.</summary>
    public bool IsPlaying(string? name = null) => isPlaying && (name == null || clip.Name == name);

    /// <summary>A factor for the speed of one clip, or of all.</summary>
    public void SetSpeed(float factor, string? name = null)
    {
        if (name == null)
            speedOfAll = factor;
        else
            speeds[name] = factor;
    }

    bool IMotion.Step(float seconds)
    {
        if (!isPlaying || IsGone || !On || (clip.Loops && !IsRunning))
            return false;
        float before = time;
        float now = time + seconds * speed * speedOfAll * speeds.GetValueOrDefault(clip.Name, 1);
        bool isEnd = speed < 0 ? now <= Tween.Tolerance : now >= Length - Tween.Tolerance;
        if (!isEnd)
        {
            Time = now;
            CallEvents(before, now);
        }
        else if (clip.Loops && Length > 0)
        {
            Time = now - MathF.Floor(now / Length) * Length;
            if (CallEvents(before, float.PositiveInfinity) && CallEndEvents())
                CallEvents(0, time);
        }
        else
        {
            End(before);
        }

        return isPlaying;
    }

    /// <summary>What is played without a name.</summary>
    private protected virtual Clip? FirstClip => DefaultClip ?? Clips.FirstOrDefault();

    internal override void Entering()
    {
        if (PlaysOnShow && !(isPlaying && wasStartedHidden))
            Play();
        else if (isPlaying)
            Motions.Add(this);
        wasStartedHidden = false;
    }

    private Clip Find(string? name)
    {
        var found = name == null ? FirstClip
            : DefaultClip?.Name == name ? DefaultClip
            : Clips.Find(clip => clip.Name == name);
        if (found != null)
            return found;
        Log.Warning($"{this} has no clip {name}");
        return new Clip { Name = name ?? "" };
    }

    private void FindTracks()
    {
        tracks.Clear();
        foreach (var track in clip.Tracks)
        {
            if (DrivenTrack.Find(Object, track) is { } found)
                tracks.Add(found);
            else
                Log.Warning($"Clip {clip.Name} of {this} finds no {track.Field} on \"{track.Path}\"");
        }
    }

    private void Show()
    {
        float shown = Math.Clamp(time, 0, Length);
        for (int i = tracks.Count - 1; i >= 0; i--)
        {
            try
            {
                tracks[i].Show(shown);
            }
            catch (Exception exception)
            {
                // The clip goes on without it, or its end would never come.
                Log.Exception(exception, $"Clip {clip.Name} of {this}");
                tracks.RemoveAt(i);
            }
        }
    }

    private void End(float before)
    {
        string method = endMethod;
        string name = clip.Name;
        string next = clip.Next;
        Time = speed < 0 ? 0 : Length;
        if (!CallEvents(before, float.PositiveInfinity))
            return;
        isPlaying = false;
        int ended = run;
        bool isHeard = wasEndCalled || clip.Events.Exists(call => call.At == null && call.Method == method);
        CallEndEvents();
        if (!isHeard)
            NamedMethod.Call(this, Receiver, method, null);
        Ended?.Invoke(name);
        if (run == ended && next.Length > 0)
            Play(next);
    }

    /// <summary>Calls what lies between two times; false when a call stopped the clip or played another.</summary>
    private bool CallEvents(float from, float to)
    {
        if (speed < 0)
            return true;
        int current = run;
        foreach (var call in clip.Events)
        {
            if (call.At >= from && call.At < to && !Call(call, current))
                return false;
        }

        return true;
    }

    private bool CallEndEvents()
    {
        int current = run;
        foreach (var call in clip.Events)
        {
            if (call.At == null && !Call(call, current))
                return false;
        }

        return true;
    }

    private bool Call(ClipEvent call, int current)
    {
        wasEndCalled |= call.Method == endMethod;
        NamedMethod.Call(this, Receiver, call.Method, call.Argument);
        return run == current;
    }
}
