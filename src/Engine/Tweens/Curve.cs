using System.Globalization;

namespace Engine.Tweens;

/// <summary>The value at a time, and how it is reached from the key before.</summary>
public readonly record struct CurveKey(float Time, float Value, Ease Ease = Ease.Linear);

/// <summary>A value over time, given by its keys. Before the first and after the last one it stays the same.</summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    /// <param name="keys">In the order of their times.</param>
    public Curve(params CurveKey[] keys) => this.keys = keys;

    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>The time of the last key.</summary>
    public float Length => keys.Length == 0 ? 0 : keys[^1].Time;

    public float At(float time)
    {
        int next = FindNext(time);
        if (next == 0)
            return keys.Length == 0 ? 0 : keys[0].Value;
        var from = keys[next - 1];
        if (next == keys.Length)
            return from.Value;
        var to = keys[next];
        return float.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }

    /// <summary>The value of the last key that was reached: for switches, which know nothing in between.</summary>
    public float HeldAt(float time) => keys.Length == 0 ? 0 : keys[Math.Max(FindNext(time) - 1, 0)].Value;

    /// <summary>Keys with spaces between them, each a time, a value and if need be an ease: "0:1 0.2:1.5:OutBack 0.5:1".</summary>
    public static bool TryParse(string text, out Curve curve)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var keys = new CurveKey[parts.Length];
        curve = new Curve(keys);
        for (int i = 0; i < parts.Length; i++)
        {
            string[] key = parts[i].Split(':');
            var ease = Ease.Linear;
            if (key.Length is not (2 or 3) || !TryParse(key[0], out float time) || !TryParse(key[1], out float value)
                || (key.Length == 3 && !Enum.TryParse(key[2], true, out ease)) || (i > 0 && time < keys[i - 1].Time))
                return false;
            keys[i] = new CurveKey(time, value, ease);
        }

        return true;
    }

    private static bool TryParse(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    private int FindNext(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        return next;
    }
}
