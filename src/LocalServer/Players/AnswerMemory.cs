namespace LocalServer.Players;

/// <summary>
/// The last answers to requests that changed something. A client that got no answer sends the same request again; it gets
/// the first answer then, and what it bought is not bought twice.
/// </summary>
internal sealed class AnswerMemory
{
    private const int Most = 16;

    private readonly Queue<(string Request, JsonObject Reply)> answers = new();

    public JsonObject? Find(string request) => answers.FirstOrDefault(a => a.Request == request).Reply;

    public void Keep(string request, JsonObject reply)
    {
        if (answers.Count == Most)
            answers.Dequeue();
        answers.Enqueue((request, reply));
    }
}
