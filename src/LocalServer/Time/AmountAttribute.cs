namespace LocalServer.Time;

/// <summary>Marks stored long numbers that are no times, though they may grow as large.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AmountAttribute : Attribute;
