using System.Text.Json.Serialization;

namespace LocalServer.Storage;

/// <summary>A saved game that was damaged, until the player has read of it.</summary>
internal sealed class DamagedGame
{
    /// <summary>
    /// The name under which it was set aside, or of the file that is gone or lacks something. Empty once the player has read of it.
    /// </summary>
    public string File { get; set; } = "";

    /// <summary>There was no file left, or an empty one.</summary>
    public bool IsGone { get; set; }

    /// <summary>The second of the copy from which the game goes on; 0 when there was none.</summary>
    public long CopyMade { get; set; }

    /// <summary>The game goes on from the database itself, perhaps without its newest transactions.</summary>
    public bool LacksNewest { get; set; }

    [JsonIgnore]
    public bool IsUnread => File.Length > 0;

    /// <summary>For whoever reads the log.</summary>
    public override string ToString()
    {
        if (LacksNewest)
            return $"The saved game was damaged ({File}). It may lack the last moments.";
        string next = CopyMade > 0 ? "The game goes on from its last copy." : "A new one begins.";
        return IsGone ? $"The saved game {File} is gone. {next}" : $"The saved game is damaged and was set aside as {File}. {next}";
    }

    public Row ToRow() => new(Owner.Server, Owner.KindOf<DamagedGame>(), OpenRows.Write(this));
}
