namespace Game.Asleep.Sockets;

/// <summary>The actions by which connections tell what happens to them.</summary>
public static class ZNetConst
{
    public const string AC_SOCKET_EXCEPTION = "socket_exception";
    public const string AC_SOCKET_STATUS_CHANGED = "socket_status_changed";
    public const string AC_SOCKET_COMMAND_SENDED = "socket_command_sended";
    public const string AC_SOCKET_PACKAGE_RECEIVED = "socket_package_received";
    public const string AC_SOCKET_AUTHED = "socket_auth";
}
