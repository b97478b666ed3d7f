namespace Desktop;

/// <summary>
/// Keeps the game's logic at 30 frames a second, whatever drawing and display do. After a stall the game doesn't race to
/// catch up: one frame stands for the lost time.
/// </summary>
internal sealed class FramePace(Func<double> clock)
{
    // Some late frames are caught up with one by one, for much of the game counts frames.
    private const double Stall = 0.15;

    private const double LongestUndrawn = 0.1;

    private double due = clock();
    private double begun = clock() - World.ShortestFrame;
    private double drawn = double.MinValue;

    /// <summary>Seconds until the next frame.</summary>
    /// <param name="isHurried">Frames follow each other without waiting, but none so quickly that the game's time would run ahead.</param>
    public double Wait(bool isHurried) => Math.Max(0, (isHurried ? begun + World.ShortestFrame : due) - clock());

    /// <summary>Begins a frame and says for how many seconds it stands.</summary>
    public float Begin(bool isHurried)
    {
        double now = clock();
        double late = now - due;
        // The next frame has to wait for what a very short one counts beyond its time.
        double passed = Math.Max(now - begun, World.ShortestFrame);
        begun += passed;
        if (!isHurried && late < Stall)
        {
            due += Clock.NominalFrame;
            return Clock.NominalFrame;
        }

        due = now + Clock.NominalFrame;
        return (float)passed;
    }

    /// <summary>
    /// Whether to draw this frame. When the next one is due already, or frames are quicker than anyone can see, the picture
    /// waits for a later one, but never long.
    /// </summary>
    public bool TakesPicture(bool isHurried)
    {
        double now = clock();
        double since = now - drawn;
        if (since < (isHurried ? Clock.NominalFrame : now < due ? 0 : LongestUndrawn))
            return false;
        drawn = now;
        return true;
    }

    /// <summary>The game was paused, which is no stall.</summary>
    public void Restart() => due = begun = clock();
}
