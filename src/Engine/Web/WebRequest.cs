using System.Text;

namespace Engine.Web;

/// <summary>
/// A request under way. Its outcome shows all at once at the start of a frame, never inside the call that made it.
/// </summary>
public sealed class WebRequest : IOperation, IDisposable
{
    private readonly Transfer transfer;
    private string? text;

    internal WebRequest(WebCall call)
    {
        Url = call.Url;
        transfer = new Transfer(call);
        var answer = transfer.Run();
        Web.WhenDone(answer, () => Finish(answer));
    }

    public string Url { get; }

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : transfer.Progress;

    /// <summary>Why there is no good answer; null when all went well. A status other than 2xx is an error too.</summary>
    public string? Error { get; private set; }

    /// <summary>The server's status, 0 while there is none.</summary>
    public int StatusCode { get; private set; }

    /// <summary>The body of the answer, also of one that reports an error.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>The body as UTF-8 text.</summary>
    public string Text => text ??= Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    /// <summary>Gives up: the request is done at once, with an error.</summary>
    public void Abort()
    {
        if (IsDone)
            return;

        IsDone = true;
        Error = "The request was given up.";
        transfer.Cancel();
    }

    /// <summary>Gives up what is under way and lets go of the answer.</summary>
    public void Dispose()
    {
        Abort();
        Bytes = [];
        text = null;
    }

    private void Finish(Task<WebAnswer> answer)
    {
        if (IsDone)
            return;

        IsDone = true;
        if (!answer.IsCompletedSuccessfully)
        {
            Error = answer.Exception!.GetBaseException().Message;
            return;
        }

        StatusCode = answer.Result.StatusCode;
        Bytes = answer.Result.Body;
        Error = answer.Result.Error;
    }
}
