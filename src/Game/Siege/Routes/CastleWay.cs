namespace Game.Siege.Routes;

/// <summary>What the server hears of a march: both ends of the road, where it leads at last, the steps made and the steps in all.</summary>
public sealed record CastleWay(string From, string To, string Destination, int MovedSteps, int StepsToDestination);
