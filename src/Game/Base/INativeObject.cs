namespace Game.Base;

/// <summary>A class or an object of the platform, whose methods are called by their names.</summary>
public interface INativeObject
{
    /// <summary>The method's result; null for methods without one and for those that don't exist.</summary>
    object? Call(string method, params object?[] arguments);
}
