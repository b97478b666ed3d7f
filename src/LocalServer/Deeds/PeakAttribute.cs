namespace LocalServer.Deeds;

/// <summary>Marks a deed whose count is a height, such as a level: its tallies keep the highest count, not the sum.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class PeakAttribute : Attribute;
