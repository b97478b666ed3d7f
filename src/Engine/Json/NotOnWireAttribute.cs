namespace Engine.Json;

/// <summary>Keeps a public member of a record out of its JSON: it is neither read nor written.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotOnWireAttribute : Attribute;
