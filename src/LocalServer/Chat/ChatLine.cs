namespace LocalServer.Chat;

/// <summary>One line that somebody said.</summary>
/// <param name="Sender">The sender's record as clients show it.</param>
/// <param name="Time">Unix seconds, later than any line before: clients drop what isn't newer than the last.</param>
/// <param name="Language">That of an inhabitant's line; none for what players write, and in older saves.</param>
internal sealed record ChatLine(int Channel, string Text, string Uid, JsonObject Sender, long Time, string? Language = null)
{
    public JsonObject ToJson() => new()
    {
        ["ch"] = Channel,
        ["body"] = Text,
        ["uid"] = Uid,
        ["ext"] = Sender.DeepClone(),
        ["ts"] = Time,
    };
}
