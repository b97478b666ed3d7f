namespace Engine.Scene;

/// <summary>
/// A private field that holds a setting: it is taken over when the component is copied. Public fields and public
/// automatic properties are taken over without it.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;

/// <summary>A public field or property that is state, not a setting: a copy starts without it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>A public field that the view file may leave unset although it can't be null once the view lives.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SetByCodeAttribute : Attribute;
