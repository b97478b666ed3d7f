namespace Engine.Web;

/// <summary>One exchange with a server, with its limits and progress. It runs beside the frames.</summary>
internal sealed class Transfer(WebCall call)
{
    private readonly CancellationTokenSource stop = new();
    private long received;
    private long expected;

    public long Received => Interlocked.Read(ref received);

    public float Progress => Interlocked.Read(ref expected) is > 0 and long total ? Math.Min(1, (float)Received / total) : 0;

    public async Task<WebAnswer> Run()
    {
        try
        {
            stop.CancelAfter(call.Options.Timeout);
            var answer = await Web.Transport.Send(call, Report, stop.Token).WaitAsync(stop.Token).ConfigureAwait(false);
            Report(answer.Body.Length, answer.Body.Length);
            return answer;
        }
        catch (OperationCanceledException)
        {
            throw new TimeoutException("The server didn't answer in time.");
        }
        finally
        {
            stop.CancelAfter(Timeout.InfiniteTimeSpan);
        }
    }

    public void Cancel() => stop.Cancel();

    private void Report(long bytes, long? total)
    {
        if (Math.Max(bytes, total ?? 0) > call.Options.SizeLimit)
            throw new IOException($"The answer is larger than {call.Options.SizeLimit} bytes.");

        Interlocked.Exchange(ref received, bytes);
        Interlocked.Exchange(ref expected, total ?? 0);
        stop.CancelAfter(call.Options.Timeout);
    }
}
