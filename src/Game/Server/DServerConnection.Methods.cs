namespace Game.Server;

/// <summary>Requests of other kinds than a post, and those whose parameters come in groups.</summary>
public partial class DServerConnection
{
    public void Get<T>(string path, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null) where T : BaseVO =>
        Send(path, null, DRequestMethodType.GET, callback, errorCallBack);

    public void Get<T>(
        string path, Dictionary<string, string?> parameters, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null)
        where T : BaseVO =>
        Send(path, parameters, DRequestMethodType.GET, callback, errorCallBack);

    public void Put<T>(string path, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null) where T : BaseVO =>
        Send(path, null, DRequestMethodType.PUT, callback, errorCallBack);

    public void Put<T>(
        string path, Dictionary<string, string?> parameters, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null)
        where T : BaseVO =>
        Send(path, parameters, DRequestMethodType.PUT, callback, errorCallBack);

    public void Delete<T>(string path, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null) where T : BaseVO =>
        Send(path, null, DRequestMethodType.DELETE, callback, errorCallBack);

    public void Delete<T>(
        string path, Dictionary<string, string?> parameters, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null)
        where T : BaseVO =>
        Send(path, parameters, DRequestMethodType.DELETE, callback, errorCallBack);

    /// <summary>Sends groups of parameters, each named "group[name]".</summary>
    public void SendRequestStringToDic<T>(
        string path, Dictionary<string, Dictionary<string, string?>> groups, DRequestMethodType method,
        CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null)
        where T : BaseVO =>
        Send(path, AggregateDic(groups), method, callback, errorCallBack);

    public static Dictionary<string, string?> AggregateDic(Dictionary<string, Dictionary<string, string?>> groups) => groups
        .SelectMany(group => group.Value.Select(entry => KeyValuePair.Create($"{group.Key}[{entry.Key}]", entry.Value)))
        .ToDictionary();

    private void Send<T>(
        string path, Dictionary<string, string?>? parameters, DRequestMethodType method, CompleteCallBack<T>? callback, ErrorCallBack? errorCallBack)
        where T : BaseVO =>
        SendRequest(path, parameters, method, new SimpleServerReceiver<T>(callback, errorCallBack));
}
