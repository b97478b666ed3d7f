namespace Game.Asleep.Logging;

public sealed class GuiLoggerConfigure : LoggerConfigure
{
    public int MaxMessageCount = 500;
}
