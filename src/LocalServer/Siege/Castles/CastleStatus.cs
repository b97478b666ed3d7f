namespace LocalServer.Siege.Castles;

/// <summary>The numbers are those of the wire. After a combat comes either Recover, or Claiming and Protection.</summary>
public enum CastleStatus { Peace, Prepare, Combat, Recover, Claiming, Protection }
