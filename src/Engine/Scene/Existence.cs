using System.Diagnostics.CodeAnalysis;

namespace Engine.Scene;

/// <summary>The one test for "set and not destroyed", on fields and statics alike.</summary>
public static class Existence
{
    public static bool IsAlive([NotNullWhen(true)] this ViewObject? thing) => thing is { IsGone: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? thing) => thing is { IsGone: false };

    /// <summary>The thing itself, or none when it was destroyed.</summary>
    public static T? OrNone<T>(this T? thing) where T : Component => thing.IsAlive() ? thing : null;
}
