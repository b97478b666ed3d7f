namespace Game.Platform.Push;

/// <summary>A call as the push server reads it. Calls are numbered through the whole process.</summary>
public sealed class JsonRequest(string name, List<string> arguments)
{
    private static int lastId;

    public string id = Utils.IntToString(++lastId);
    public string method = name;
    public string jsonrpc = "2.0";
    public List<string> @params = arguments;
}
