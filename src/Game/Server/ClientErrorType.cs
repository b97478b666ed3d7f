namespace Game.Server;

/// <summary>The types of the error reports that the client sends.</summary>
public static class ClientErrorType
{
    public const string FATAL_ERROR = "100";
    public const string FATAL_ERROR_BAD_JSON = "101";
    public const string FATAL_ERROR_RECEIVE_DATA_HANDLE = "102";
    public const string FATAL_ERROR_BEFORE_DATA_HANDLE = "103";
    public const string FATAL_DECODE_FAILED = "104";
    public const string FATAL_ERROR_EMPTY_REPLY = "105";
    public const string FATAL_ERROR_UNTERMINATED_JSON = "106";

    /// <summary>Reports up to this type name the last action.</summary>
    public const string FATAL_MAX_WITH_SERVER_ACTION = "999";

    public const string PAY_TYPE_GETLIST_ERROR = "1000";
    public const string PAY_TYPE_PRDLIST_EMPTY = "1001";
    public const string PAY_TYPE_PURCHASE_CANCELED = "2000";
    public const string PAY_TYPE_PURCHASE_FAILED = "3000";
    public const string CHAT_INFO_NULL = "10100";
    public const string CHAT_EXCEPTION = "10101";
    public const string ERROR_PLIX_AUTH = "100001";
    public const string ERROR_PLIX_PURCHASE = "100002";
    public const string GAME_CENTER_GET_VERIFY_FAILED = "110000";
}
