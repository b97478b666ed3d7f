namespace Game.Login;

/// <summary>Demands to upgrade, restart or move to another realm.</summary>
public sealed class TrackVO
{
    public const int UP_NONE = 0;
    public const int UP_FORCE = 1;
    public const int UP_OPTIONAL = 2;

    /// <summary>The server's configuration has changed.</summary>
    public bool restart;

    /// <summary>There is a new version of the client: one of the constants.</summary>
    public int upgrade;

    public int userOffer;
    public List<int>? hasOffer;
    public string? releaseLogs;

    /// <summary>When above 0, the realm that the player's data has to move to.</summary>
    public int tarWorldId;

    /// <summary>The characters to choose from when realms merge.</summary>
    public List<ServerMigrationItemVO>? selectPlayers;

    public int payGemsLeft;

    /// <summary>When above 0, the player has to choose a realm.</summary>
    public int toSelectWorld;
}
