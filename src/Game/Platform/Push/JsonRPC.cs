namespace Game.Platform.Push;

/// <summary>Sends calls to the push server. Nobody waits for their answers, and none is sent twice.</summary>
public sealed class JsonRPC
{
    /// <summary>Runs the requests.</summary>
    public PushBehaviour? container { get; set; }

    public string? EndPoint { get; set; }

    public void jsonSend(string method, List<string> parameters)
    {
        if (EndPoint != null)
            container.OrNone()?.commitRequest(EndPoint, Json.Write(new JsonRequest(method, parameters)));
    }
}
