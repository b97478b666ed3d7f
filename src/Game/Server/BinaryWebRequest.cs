namespace Game.Server;

/// <summary>A message for the binary channel, as its sender writes it.</summary>
public sealed class BinaryWebRequest<T>(string url, CompleteCallBack<T>? completed, ErrorCallBack? failed) where T : class
{
    public string Url => url;

    public CompleteCallBack<T>? completeCallBack => completed;

    public ErrorCallBack? errorCallBack => failed;

    public BinaryWriter writer { get; } = new(new MemoryStream());

    /// <summary>Ends the message and gives all of it.</summary>
    public byte[] commitWrite()
    {
        writer.Dispose();
        return ((MemoryStream)writer.BaseStream).ToArray();
    }
}
