namespace Game.Server;

/// <summary>Hears of what goes wrong on a connection.</summary>
public interface IReporter
{
    void ReportErrorToServer(string message, string type);
}
