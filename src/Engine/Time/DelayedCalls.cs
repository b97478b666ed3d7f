namespace Engine.Time;

/// <summary>Delayed and repeating calls of components; they go on while their object is hidden.</summary>
internal static class DelayedCalls
{
    private static readonly List<DelayedCall> Calls = [];

    public static void Add(Component host, Action? action, string? method, float after, float every) =>
        Calls.Add(new DelayedCall(host, action, method, every) { Due = Clock.GameTime + after });

    public static void Cancel(Component host, Action? action, string? method)
    {
        bool all = action == null && method == null;
        foreach (var call in Calls)
        {
            if (call.Host == host && (all || (call.Action == action && call.Method == method)))
                call.IsOver = true;
        }
    }

    public static bool Has(Component host, Action action)
    {
        foreach (var call in Calls)
        {
            if (call.Host == host && call.Action == action && !call.IsOver)
                return true;
        }

        return false;
    }

    public static void Step()
    {
        int end = Calls.Count;
        bool anyOver = false;
        for (int i = 0; i < end; i++)
        {
            var call = Calls[i];
            // A short interval may be due several times in one frame.
            while (!call.IsOver && call.Due <= Clock.GameTime)
                call.Run();
            anyOver |= call.IsOver;
        }

        if (anyOver)
            Calls.RemoveAll(static call => call.IsOver);
    }

    public static void Reset() => Calls.Clear();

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
