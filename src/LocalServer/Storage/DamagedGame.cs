namespace LocalServer.Storage;

/// <summary>A saved game that was damaged, until the player has read of it.</summary>
internal sealed class DamagedGame
{
    /// <summary>The name under which it was set aside.</summary>
    public string File { get; set; } = "";

    /// <summary>The second of the copy from which the game goes on; 0 when a new one has begun.</summary>
    public long CopyMade { get; set; }

    public Row ToRow() => new(Owner.Server, Owner.KindOf<DamagedGame>(), Sheet.Write(this));
}
