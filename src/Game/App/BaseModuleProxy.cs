namespace Game.App;

/// <summary>Base of the newer modules' models, whose notifications are marked as replies of the server.</summary>
public abstract class BaseModuleProxy : Proxy
{
    private readonly Dictionary<string, string?> _parameters = [];

    /// <param name="name">By default the class's own in lower case.</param>
    protected BaseModuleProxy(string? name = null) : base(name ?? "")
    {
        if (string.IsNullOrEmpty(name))
            ProxyName = GetType().Name.ToLowerInvariant();
    }

    protected Facade Facade => ApplicationFacade.Instance;

    /// <summary>For <see cref="Post{T}"/>, when the model wants to fail with an exception of its own.</summary>
    public virtual bool ErrorHandler(object reply)
    {
        ErrorHelper.ShowError(new ServerResponseException((reply as BaseVO)?.message));
        return false;
    }

    public virtual void Release()
    {
    }

    /// <summary>The map for the next request; the one before is sent by then.</summary>
    protected Dictionary<string, string?> GenericParameter(string? _actionVal = null)
    {
        _parameters.Clear();
        if (!string.IsNullOrEmpty(_actionVal))
            _parameters.Add(RequestConsts.ParameterConsts.Action, _actionVal);
        return _parameters;
    }

    protected Dictionary<string, string?> GetEmptyParam() => [];

    protected void Post<T>(
        string url, Dictionary<string, string?> param, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null,
        Action? noAnswer = null, float? timeLimit = null)
        where T : BaseVO =>
        DServerConnection.instance.Post(url, param, callback, errorCallBack, noAnswer, timeLimit);

    protected void SendNotification(string name, object? body = null) => SendNotification(name, body, NotificationType.SERVER_RESPONSE);
}
