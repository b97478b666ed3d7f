namespace Game.Siege.Records;

/// <summary>All castles and the player's place among them.</summary>
public sealed class CastleSiegeVO : BaseVO
{
    public UserCastle userCastle = new();

    /// <summary>Left out by the server when the client has this season's.</summary>
    public CastleGDS? castleGDS;

    public int newEventId;
    public List<CastleBaseInfoVO>? castles;
    public int eventLeftSecs;
}
