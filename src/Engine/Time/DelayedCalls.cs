namespace Engine.Time;

/// <summary>Delayed and repeating calls of components; they go on while their object is hidden.</summary>
internal static class DelayedCalls
{
    private static readonly List<DelayedCall> calls = [];

    public static void Add(Component host, Action? action, string? method, float after, float every) =>
        calls.Add(new DelayedCall(host, action, method, every) { Due = Clock.GameTime + after });

    public static void Cancel(Component host, Action? action, string? method)
    {
        bool all = action == null && method == null;
        foreach (DelayedCall call in calls)
        {
            if (call.Host == host && (all || (call.Action == action && call.Method == method)))
                call.IsOver = true;
        }
    }

    public static void Step()
    {
        int end = calls.Count;
        bool anyOver = false;
        for (int i = 0; i < end; i++)
        {
            DelayedCall call = calls[i];
            // A short interval may be due several times in one frame.
            while (!call.IsOver && call.Due <= Clock.GameTime)
                call.Run();
            anyOver |= call.IsOver;
        }

        if (anyOver)
            calls.RemoveAll(static call => call.IsOver);
    }

    public static void Reset() => calls.Clear();

    private sealed class DelayedCall(Component host, Action? action, string? method, float every)
    {
        public Component Host => host;

        public Action? Action => action;

        public string? Method => method;

        public double Due { get; set; }

        public bool IsOver { get; set; }

        public void Run()
        {
            if (!host.IsAlive())
            {
                IsOver = true;
                return;
            }

            if (every > 0)
                Due += every;
            else
                IsOver = true;
            try
            {
                if (action != null)
                    action();
                else
                    host.Kind.FindMethod(method!)?.Call(host, null);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A delayed call of {host}");
            }
        }
    }
}
