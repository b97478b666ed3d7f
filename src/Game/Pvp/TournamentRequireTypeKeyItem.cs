namespace Game.Pvp;

/// <summary>How one kind of league requirement is put into words.</summary>
public sealed class TournamentRequireTypeKeyItem
{
    /// <summary>0 a text with the parameters, 1 a list of named options.</summary>
    public int type;

    public string? requireKey;
    public string? requireTypes;

    /// <summary>The options' names, joined by ",".</summary>
    public string? keys;

    [NotOnWire] public string[] keysArray = [];

    public void FixData() => keysArray = keys?.Split(',') ?? [];
}
