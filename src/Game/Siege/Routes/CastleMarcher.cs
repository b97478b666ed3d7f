namespace Game.Siege.Routes;

/// <summary>
/// The player's party on its way. The map makes it, and the march goes on with the same one. The server says where it stands;
/// the way from there is laid out here, anew after each change.
/// </summary>
public sealed class CastleMarcher(CastleGDS map, UserCastle start)
{
    private UserCastle place = start;

    public CastleRoute curRoute { get; private set; } = new(map, start);

    /// <summary>Empty on the road.</summary>
    public string ReachedCastleID => place.ReachedCastle();

    /// <summary>The destination.</summary>
    public string Terminal => place.destination;

    public GDS_CastleInfo? TerminalCastle => map.Find(Terminal);

    /// <summary>The castle at which it stands, unless that is a gate.</summary>
    public GDS_CastleInfo? CastleHere => map.Find(ReachedCastleID) is { type: 1 } castle ? castle : null;

    public bool HasRoute => curRoute.GetCurPath() != null;

    private CastleWay? Way => curRoute.GetCurPath() is { } road
        ? new CastleWay(road.Origin, road.Terminal, Terminal, place.totalMovedSteps, place.totalStepsToDest)
        : null;

    public int GetMoveProgress() =>
        !HasRoute || place.totalStepsToDest < 1 ? 100 : Math.Min(100, place.totalMovedSteps * 100 / place.totalStepsToDest);

    public void SetCastleDestination(string castleId)
    {
        if (castleId == Terminal)
            return;
        place.destination = castleId;
        curRoute = new CastleRoute(map, place);
        (place.totalMovedSteps, place.totalStepsToDest) = (0, curRoute.GetRouteTotalSteps());
    }

    public void UpdateCurPathInfo(UserCastle fromServer) => (place, curRoute) = (fromServer, new CastleRoute(map, fromServer));

    public void MarchRequest(Action failed)
    {
        if (Way is { } way)
            CastleSiegeProxy.Instance?.march(way, failed);
    }

    public void SaveDest()
    {
        if (Way is { } way)
            CastleSiegeProxy.Instance?.changeDestination(way);
    }

    public void EnterCastle() => CastleSiegeProxy.Instance?.getEnterCastleStatus(ReachedCastleID);
}
