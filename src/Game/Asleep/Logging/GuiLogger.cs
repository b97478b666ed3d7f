namespace Game.Asleep.Logging;

/// <summary>Shows the last lines on a label. A line that comes again and again is shown once, with a count.</summary>
public sealed class GuiLogger : Logger
{
    public Label? label;

    private readonly Queue<string> _messageQueue = new();
    private string _lastMessage = "";
    private int _lastMessageNumber;

    private GuiLoggerConfigure Configure => LoggerConfigure as GuiLoggerConfigure
        ?? throw new InvalidOperationException("Gui Logger Configure must be a object of GuiLoggerConfigure");

    /// <summary>What is shown.</summary>
    public string Messages => string.Concat(_messageQueue.Select(line => line + "\n")) + Count;

    private string Count => _lastMessageNumber > 1 ? $"\t(x{_lastMessageNumber})" : "";

    /// <summary>A line that is being counted stays.</summary>
    public void Clear()
    {
        _messageQueue.Clear();
        if (_lastMessageNumber > 1)
            _messageQueue.Enqueue(_lastMessage);
        Show();
    }

    protected override void Out(string line)
    {
        if (line == _lastMessage)
        {
            _lastMessageNumber++;
            Show();
            return;
        }

        while (_messageQueue.Count > 0 && _messageQueue.Count >= Configure.MaxMessageCount)
            _messageQueue.Dequeue();
        if (_lastMessageNumber > 1)
            _messageQueue.Enqueue(Count);
        _messageQueue.Enqueue(line);
        _lastMessage = line;
        _lastMessageNumber = 1;
        Show();
    }

    private void Show()
    {
        if (label.IsAlive())
            label.Text = Messages;
    }
}
