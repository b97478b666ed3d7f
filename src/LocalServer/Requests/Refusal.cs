using System.Diagnostics.CodeAnalysis;

namespace LocalServer.Requests;

/// <summary>
/// Ends an action with "no": whatever the action did to the player is undone, and the client shows the text
/// "error." + code, filled with the arguments.
/// </summary>
public sealed class Refusal(int code, params object[] arguments) : Exception($"refused with {code}")
{
    public int Code { get; } = code;

    public IReadOnlyList<object> Arguments { get; } = arguments;

    /// <summary>Times that some refusals carry, such as the end of a maintenance.</summary>
    public JsonObject? Extra { get; init; }

    /// <summary>Refuses unless the condition holds.</summary>
    public static void Unless([DoesNotReturnIf(false)] bool condition, int code, params object[] arguments)
    {
        if (!condition)
            throw new Refusal(code, arguments);
    }
}
