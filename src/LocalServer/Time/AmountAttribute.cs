namespace LocalServer.Time;

/// <summary>Marks stored long numbers that are no times. See <see cref="Storage.StoredTime"/>.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AmountAttribute : Attribute;
