namespace LocalServer.Events;

internal static class EventTime
{
    /// <summary>The running edition of an event whose screen shows no end. A player who is still in it afterwards is led home.</summary>
    public static Period Running(string line, long now)
    {
        var period = Calendar.At(line, now);
        Refusal.Unless(period.IsRunning, EventError.Over);
        return period;
    }
}
