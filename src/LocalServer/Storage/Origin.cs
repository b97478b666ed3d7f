namespace LocalServer.Storage;

/// <summary>What is settled at a server's first start.</summary>
/// <param name="Founded">The second of that start.</param>
/// <param name="Ahead">The seconds by which moments have put the server's time ahead of its clock.</param>
internal sealed record Origin(int Seed, long Founded, [property: Amount] long Ahead)
{
    public static Origin Load(RowStore rows, FileKeeper files, ServerOptions options)
    {
        if (!rows.Of(Owner.Server).ContainsKey(nameof(Origin)))
            rows.Write([new Origin(options.Seed, options.Clock.GetUtcNow().ToUnixTimeSeconds(), 0).ToRow(), .. OldFiles.Read(files)]);
        // At every start, for the first one may have been cut off just before.
        OldFiles.Retire(files);
        return Sheet.Read<Origin>(rows.Of(Owner.Server)[nameof(Origin)]);
    }

    public Row ToRow() => new(Owner.Server, nameof(Origin), Sheet.Write(this));
}
