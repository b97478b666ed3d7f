namespace Game.Asleep.Helpers;

/// <summary>A clock in seconds since 1970 that can follow an outside one, such as the server's.</summary>
public static class ZTime
{
    private static int _offset = -1;

    /// <summary>It follows an outside clock.</summary>
    public static bool Valid => _offset > 0;

    /// <summary>Setting it makes it follow; until then it is the device's time in UTC.</summary>
    public static int Now
    {
        get => Valid ? SecondsSinceStart + _offset : ToPosixTime(Clock.UtcNow.UtcDateTime);
        set => _offset = value - SecondsSinceStart;
    }

    public static float deltaTime => Clock.FrameTime;

    public static float timeScale { get => Clock.TimeScale; set => Clock.TimeScale = value; }

    public static float realtimeSinceStartup => Clock.RealTime;

    private static int SecondsSinceStart => (int)Clock.Source.Seconds;

    public static int ToPosixTime(DateTime time) => (int)(time - DateTime.UnixEpoch).TotalSeconds;

    public static DateTime FromPosixTime(int time) => DateTime.UnixEpoch.AddSeconds(time);

    /// <summary>Whole seconds since a local time, 0 for one to come.</summary>
    public static int Since(DateTime dt) => Math.Max(0, (int)(Clock.Now.DateTime - dt).TotalSeconds);

    public static int Since(int t) => Math.Max(0, Now - t);
}
