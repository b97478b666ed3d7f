namespace Game.Siege.Records;

/// <summary>Base of the replies about one castle.</summary>
public class CastleBaseVO : BaseVO
{
    /// <summary>Not 0 when nothing was done; it names the text that says why.</summary>
    public int baseStatus;
}
