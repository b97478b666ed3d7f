namespace LocalServer.Towers.Climb;

/// <summary>By the client's numbers.</summary>
public enum FloorKind
{
    Door = 0,
    Chest = 1,

    /// <summary>Costs a key and leads no higher.</summary>
    Side = 2,
}
