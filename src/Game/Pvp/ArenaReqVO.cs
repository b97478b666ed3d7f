namespace Game.Pvp;

/// <summary>What an arena or an event demands of those who enter.</summary>
public class ArenaReqVO
{
    public int min;
    public int max;

    /// <summary>The player doesn't meet the demand.</summary>
    public bool locked;

    /// <summary>What it is about, such as "Level" or "Clan".</summary>
    public string? type;

    public List<string>? parameters;
}
