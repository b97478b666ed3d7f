namespace LocalServer.Deeds;

/// <summary>The time over which a deed is counted.</summary>
public enum DeedSpan
{
    Ever,
    Day,
}
