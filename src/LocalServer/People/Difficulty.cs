namespace LocalServer.People;

/// <summary>How hard a rival is to beat; the numbers are those of the wire.</summary>
public enum Difficulty
{
    Easy = 1,
    Normal = 2,
    Hard = 3,
}
