namespace Engine.Input;

/// <summary>The mouse or finger.</summary>
public static class Pointer
{
    internal static void Step() { }

    internal static void Reset() { }
}
