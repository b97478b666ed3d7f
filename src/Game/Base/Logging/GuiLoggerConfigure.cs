namespace Game.Base.Logging;

public sealed class GuiLoggerConfigure : LoggerConfigure
{
    public int MaxMessageCount = 500;
}
