namespace Game.Asleep.Logging;

public sealed class ConsoleLogger : Logger
{
    protected override void Out(string line) => Log.Info(line);
}
