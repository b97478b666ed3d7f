namespace Game.Pvp.Leagues;

/// <summary>What new rivals cost, and for how long.</summary>
public sealed class RefreshData
{
    public int refreshGems;
    public int cooldownTime;

    /// <summary>Seconds until they are free, when the server answered.</summary>
    public int refreshTime;

    [NotOnWire] public float timeStamp = Clock.RealTime;

    public int SecondsLeft => refreshTime - (int)(Clock.RealTime - timeStamp);
}
