namespace Game.Battle.Records;

/// <summary>What one squad's shield took of a skill's damage.</summary>
public sealed class AvoidMagicHurtDetail
{
    public string? squad;

    /// <summary>The health that it saved.</summary>
    public int avoidValue;

    /// <summary>The shield is used up.</summary>
    public bool useOut;
}
