using System.Runtime.InteropServices;

namespace Game.Quests.Walks;

/// <summary>Shows what a step or a blow has brought, one figure after the other.</summary>
public sealed class FlyingDrops : Component
{
    private const float Pause = 0.3f;

    /// <summary>A counter that was hit swells before the next figure comes.</summary>
    private const float PauseAfterFlight = 0.4f;

    public List<GainSlot> slots = [];

    private readonly Queue<Gain[]> figures = new();
    private readonly List<Gain> flying = [];

    /// <summary>Some are queued or under way.</summary>
    public bool AreLeft => figures.Count + flying.Count > 0;

    /// <summary>Whether one of them has yet to land on the counter with this tag.</summary>
    public bool AreLeftFor(string target)
    {
        foreach (var gains in figures)
        {
            if (Brings(gains, target))
                return true;
        }

        return Brings(CollectionsMarshal.AsSpan(flying), target);
    }

    /// <summary>Queues a figure: one gain, or two that are shown side by side.</summary>
    public void Add(params Gain[] gains) => figures.Enqueue(gains);

    public void Play(Action done)
    {
        if (!figures.TryDequeue(out var gains))
        {
            done();
            return;
        }

        flying.AddRange(gains);
        foreach (var (slot, gain) in slots.Zip(gains))
        {
            slot.Show(gain, () =>
            {
                flying.Remove(gain);
                if (flying.Count == 0)
                    CallLater(() => Play(done), Array.Exists(gains, landed => landed.Target != null) ? PauseAfterFlight : Pause);
            });
        }
    }

    /// <summary>Drops what is queued or under way, without an end.</summary>
    public void Clear()
    {
        figures.Clear();
        flying.Clear();
        CancelCalls();
        foreach (var slot in slots)
        {
            slot.CancelCalls();
            slot.SetActive(false);
        }
    }

    private static bool Brings(ReadOnlySpan<Gain> gains, string target)
    {
        foreach (var gain in gains)
        {
            if (gain.Target == target)
                return true;
        }

        return false;
    }
}
