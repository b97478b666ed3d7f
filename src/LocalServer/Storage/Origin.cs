namespace LocalServer.Storage;

/// <summary>What is settled at a server's first start.</summary>
/// <param name="Founded">The second of that start.</param>
internal sealed record Origin(int Seed, long Founded)
{
    public static Origin Load(RowStore rows, FileKeeper files, ServerOptions options, RealmClock clock)
    {
        if (!rows.Of(Owner.Server).ContainsKey(nameof(Origin)))
            rows.Write([new Origin(options.Seed, clock.Now.ToUnixTimeSeconds()).ToRow(), clock.Store().ToRow(), .. OldFiles.Read(files)]);
        // At every start, for the first one may have been cut off just before.
        OldFiles.Retire(files);
        var origin = OpenRows.Read<Origin>(rows.Of(Owner.Server)[nameof(Origin)]);
        // Earlier versions could begin at a false date that hasn't come yet.
        return origin with { Founded = Math.Min(origin.Founded, clock.Now.ToUnixTimeSeconds()) };
    }

    public Row ToRow() => new(Owner.Server, nameof(Origin), OpenRows.Write(this));
}
