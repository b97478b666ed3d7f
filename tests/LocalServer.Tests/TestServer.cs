namespace LocalServer.Tests;

/// <summary>A server with a clock that only the test moves, and no files unless it is given a folder.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    public TestServer(string? folder = null, Func<ServerOptions, ServerOptions>? change = null, DateTimeOffset? start = null)
    {
        Clock = new MachineClock(start ?? new DateTimeOffset(2030, 5, 1, 12, 0, 0, TimeSpan.Zero));
        var options = new ServerOptions { DataFolder = folder, Clock = Clock, Seed = 1, Log = _ => { } };
        Game = new GameServer(change?.Invoke(options) ?? options);
        Game.Faulted += (action, e) => Faults.Add($"{action}: {e}");
    }

    public MachineClock Clock { get; }

    public GameServer Game { get; }

    public List<string> Faults { get; } = [];

    /// <param name="machine">Where the client runs; <see cref="GameServer.OwnProgram"/> for the player at the server's own program.</param>
    public TestClient Client(string device = "device", string machine = "") =>
        new(device, Game.SignatureKey, async form => await Game.Answer(form, machine));

    public async ValueTask DisposeAsync()
    {
        await Game.DisposeAsync();
        Assert.Empty(Faults);
    }
}
