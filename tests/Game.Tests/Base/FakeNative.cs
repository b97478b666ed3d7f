namespace Game.Tests.Base;

/// <summary>A class of the platform that is its own instance and remembers its calls.</summary>
internal sealed class FakeNative(Func<string, object?> answer) : INativeObject
{
    public List<(string Method, object?[] Arguments)> Calls { get; } = [];

    public object? Call(string method, params object?[] arguments)
    {
        Calls.Add((method, arguments));
        return method == "getInstance" ? this : answer(method);
    }
}
