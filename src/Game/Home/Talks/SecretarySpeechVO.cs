namespace Game.Home.Talks;

/// <summary>A tip or story line of the secretary on the home screen.</summary>
public sealed class SecretarySpeechVO
{
    public int id;

    /// <summary>1 a tip, 2 a story line.</summary>
    public int type;

    /// <summary>The least player level for a tip.</summary>
    public int level;

    /// <summary>The event that brings up a story line, such as "quest:0_3_12".</summary>
    public string? trigger;

    /// <summary>Weight of a tip in the random pick.</summary>
    public int priority;

    public int fteFlag;
    public string? content;
}
