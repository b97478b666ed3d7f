using LocalServer.World;

namespace LocalServer.Deeds;

/// <summary>A deed that is to be done this often: what an achievement or a daily quest asks.</summary>
/// <param name="Subject">0 for any.</param>
public sealed record Goal(Deed Deed, int Total, DeedSpan Span = DeedSpan.Ever, int Subject = 0)
{
    /// <summary>From the columns "deed" and "total" of a table, and "subject" if it has one.</summary>
    public static Goal Read(DataRow row, DeedSpan span) =>
        new(row.Choice<Deed>("deed"), row.Number("total"), span, row.Columns.Contains("subject") ? row.Number("subject") : 0);

    /// <summary>From 0 to <see cref="Total"/>.</summary>
    public int Progress(Player player) => Math.Min(Total, player.Tally(Deed, Span, Subject));

    public bool IsReached(Player player) => Progress(player) == Total;
}
