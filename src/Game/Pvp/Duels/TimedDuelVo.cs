namespace Game.Pvp.Duels;

/// <summary>A match or a challenge, which its list counts down.</summary>
public abstract class TimedDuelVo
{
    /// <summary>Seconds until the duel is fought, or until the challenge lapses.</summary>
    public int time;
}
