using Host;
using LocalServer;
using LocalServer.Network;

namespace Desktop;

/// <summary>Which server the game plays on: its own, or that of another program on this machine.</summary>
internal static class Servers
{
    private const string Folder = "server";

    public static IServerLink Find(Options options)
    {
        if (options.Server == null)
            return StartOwn(Path.Combine(DataFolder.Path, Folder), options.Listens);
        string folder = Path.Combine(options.Server, Folder);
        var address = ServerAddress.Of(folder)
            ?? throw new StartException(DataStr.getStartString(IsOpen(folder) ? "start.nolistener" : "start.foreign", options.Server));
        return new RemoteLink(address, () => ServerAddress.Of(folder));
    }

    private static bool IsOpen(string folder)
    {
        try
        {
            return Directory.GetFiles(folder) != null;
        }
        catch (IOException)
        {
            return true;
        }
        catch (UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static LocalLink StartOwn(string folder, bool listens)
    {
        try
        {
            var server = new GameServer(new ServerOptions { DataFolder = folder, Log = Log.Warning });
            if (listens)
                server.Listen().GetAwaiter().GetResult();
            return new LocalLink(server);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw PlayerFolder.Complain(exception);
        }
    }
}
