namespace LocalServer.Requests;

/// <summary>
/// Hints beside a battle would tell its end before the player has watched it. They come with the next answer that the player waits for.
/// </summary>
public sealed class HeldHints
{
    public List<string> Held { get; set; } = [];

    /// <summary>Keeps the hints of an answer that brings a battle; gives the kept ones to another.</summary>
    public void Pass(Request request, JsonObject reply)
    {
        if (reply["battle"] != null || reply["battles"] != null)
        {
            Held.AddRange(request.Hints.Select(hint => hint!.ToJsonString()));
            request.Hints.Clear();
        }
        else if (!request.Flag("ignoreRetry"))
        {
            foreach (string hint in Held)
                request.Hints.Add(JsonNode.Parse(hint));
            Held.Clear();
        }
    }
}
