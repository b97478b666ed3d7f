using System.Collections.Concurrent;

namespace LocalServer;

/// <summary>
/// What a test asks to go wrong. An order holds for one action until <see cref="Clear"/>, or for as many of its answers as
/// told. A later order for the same action replaces the earlier one.
/// </summary>
public sealed class Trouble
{
    private readonly ConcurrentDictionary<string, Order> orders = new();
    private DateTimeOffset maintenanceEnd;
    private (Random Luck, int OneIn)? chance;
    private Order? slowness;

    /// <summary>Everybody who signs in from now on finds their player in this state.</summary>
    public StartingState? SignInAs { get; set; }

    /// <summary>Whoever signs in from now on hears of a newer client.</summary>
    public ClientUpgrade Upgrade { get; set; }

    /// <summary>The action is not done and fails with this code.</summary>
    public void Fail(string action, int code, int times = int.MaxValue) => Set(action, new Order(times) { Refusal = new Refusal(code) });

    /// <summary>The action is done, its answer comes later by this much of the server's clock.</summary>
    public void Delay(string action, TimeSpan by, int times = int.MaxValue) => Set(action, new Order(times) { Delay = by });

    /// <summary>The action is done, but the line breaks before the answer.</summary>
    public void Cut(string action, int times = int.MaxValue) => Set(action, new Order(times) { Body = _ => null });

    /// <summary>The action is done, but the answer is this text: "", "[]", "&lt;html&gt;" ...</summary>
    public void Answer(string action, string text, int times = int.MaxValue) =>
        Set(action, new Order(times) { Body = _ => System.Text.Encoding.UTF8.GetBytes(text) });

    /// <summary>The action is done, but only the first half of the answer arrives.</summary>
    public void Halve(string action, int times = int.MaxValue) => Set(action, new Order(times) { Body = body => body[..(body.Length / 2)] });

    /// <summary>The answer is changed before it leaves: a forced upgrade, terms to accept, a member of a wrong type.</summary>
    public void Change(string action, Action<JsonObject> change, int times = int.MaxValue) => Set(action, new Order(times) { Change = change });

    /// <summary>Until then nobody can sign in or play.</summary>
    public void Maintain(DateTimeOffset until) => maintenanceEnd = until;

    /// <summary>One in this many answers is refused, late, lost, cut in half or something else altogether.</summary>
    public void Happen(Random luck, int oneIn) => chance = (luck, oneIn);

    /// <summary>Every answer that nothing else happens to comes later by this much of the server's clock.</summary>
    public void BeSlow(TimeSpan by) => slowness = new Order(int.MaxValue) { Delay = by };

    public void Clear()
    {
        orders.Clear();
        chance = null;
        slowness = null;
        maintenanceEnd = default;
        SignInAs = null;
        Upgrade = ClientUpgrade.None;
    }

    internal Order? For(string action) => orders.TryGetValue(action, out var order) && order.Take() ? order : ByChance() ?? slowness;

    internal void CheckMaintenance(DateTimeOffset now)
    {
        if (maintenanceEnd <= now)
            return;
        int left = (int)Math.Ceiling((maintenanceEnd - now).TotalSeconds);
        throw new Refusal(ErrorCode.Maintenance) { Extra = new JsonObject { ["maintainanceRemain"] = left } };
    }

    private Order? ByChance()
    {
        if (chance is not var (luck, oneIn) || luck.Next(oneIn) > 0)
            return null;
        return luck.Next(5) switch
        {
            0 => new Order(1) { Refusal = new Refusal(ErrorCode.NotThere) },
            1 => new Order(1) { Delay = TimeSpan.FromSeconds(luck.Next(1, 30)) },
            2 => new Order(1) { Body = _ => null },
            3 => new Order(1) { Body = body => body[..(body.Length / 2)] },
            _ => new Order(1) { Body = _ => "<html>"u8.ToArray() },
        };
    }

    private void Set(string action, Order order) => orders[action] = order;

    internal sealed class Order(int times)
    {
        private int left = times;

        public Refusal? Refusal { get; init; }

        public TimeSpan Delay { get; init; }

        public Action<JsonObject>? Change { get; init; }

        public Func<byte[], byte[]?>? Body { get; init; }

        public bool Take() => left == int.MaxValue || Interlocked.Decrement(ref left) >= 0;
    }
}
