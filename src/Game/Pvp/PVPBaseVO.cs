namespace Game.Pvp;

/// <summary>The base of the arenas' records.</summary>
public class PVPBaseVO
{
    /// <summary>Hours, minutes and seconds; whole days are left out.</summary>
    public static string ts2HMS(long seconds) => Utils.ts2HMS(seconds);
}
