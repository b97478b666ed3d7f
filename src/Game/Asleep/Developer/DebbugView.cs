using System.Globalization;
using System.Text;
using Diagnostics = Engine.Diagnostics;

namespace Game.Asleep.Developer;

/// <summary>Collects errors and the lines of scripts for developers. They may come from any thread.</summary>
public sealed class DebbugView : BaseSingleton<DebbugView>
{
    private readonly StringBuilder sb_error = new();

    /// <summary>There is something to read.</summary>
    public bool show { get; private set; }

    public string Text
    {
        get
        {
            lock (sb_error)
                return sb_error.ToString();
        }
    }

    protected override void OnInit() => Diagnostics.Log.Written += Collect;

    private void Collect(Diagnostics.LogLevel level, string message)
    {
        if (level != Diagnostics.LogLevel.Error && !message.Contains("LUA", StringComparison.Ordinal))
            return;
        show = true;
        lock (sb_error)
            sb_error.Append(CultureInfo.InvariantCulture, $"{level}_{Clock.Now:T}\n{message} \n --------------------------------------------- \n");
    }
}
