namespace Game.Guild.Joining;

/// <summary>What the player has entered for a new guild.</summary>
public sealed class CreateInfo
{
    public string name = "";
    public int joinType;
    public string desc = "";

    public void Reset() => (name, joinType, desc) = ("", 0, "");
}
