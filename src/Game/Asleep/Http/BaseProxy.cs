namespace Game.Asleep.Http;

/// <summary>A model whose requests find their path by the name of their action.</summary>
public sealed class BaseProxy(string name) : Proxy(name)
{
    /// <summary>The key under which a request's map holds its path until it is sent.</summary>
    public const string INNER_PHP_FILEKEY = "__PHP__";

    /// <summary>Begins a request. "CardService.getCards" goes to "api/card/getCards.php" unless told otherwise.</summary>
    public Dictionary<string, string?> GenDic(string action, string? phpFile = null) => new()
    {
        [RequestConsts.ParameterConsts.Action] = action,
        [INNER_PHP_FILEKEY] = phpFile ?? PathOf(action),
    };

    /// <inheritdoc cref="DServerConnection.Post"/>
    public void Post<T>(
        Dictionary<string, string?> dic, CompleteCallBack<T> callback, ErrorCallBack? errorback = null, Action? noAnswer = null,
        float? timeLimit = null)
        where T : BaseVO
    {
        dic.Remove(INNER_PHP_FILEKEY, out string? path);
        DServerConnection.instance.Post(path ?? RequestConsts.Gateway, dic, callback, errorback, noAnswer, timeLimit);
    }

    private static string PathOf(string action)
    {
        string[] parts = action.Split('.');
        string service = parts[0].Replace("Service", "").ToLowerInvariant();
        return $"api/{service}/{parts[1]}.php";
    }
}
