namespace Game.Quests.Walks;

/// <summary>Shows what a step or a blow has brought, one figure after the other.</summary>
public class FlyingDrops : Component
{
    private const float Pause = 0.3f;

    /// <summary>A counter that was hit swells before the next figure comes.</summary>
    private const float PauseAfterFlight = 0.4f;

    public List<GainSlot> slots = [];

    private readonly Queue<Gain[]> figures = new();

    /// <summary>Queues a figure: one gain, or two that are shown side by side.</summary>
    public void Add(params Gain[] gains) => figures.Enqueue(gains);

    public void Play(Action done)
    {
        if (!figures.TryDequeue(out Gain[]? gains))
        {
            done();
            return;
        }

        int underWay = gains.Length;
        foreach ((GainSlot slot, Gain gain) in slots.Zip(gains))
        {
            slot.Show(gain, () =>
            {
                if (--underWay == 0)
                    CallLater(() => Play(done), Array.Exists(gains, landed => landed.Target != null) ? PauseAfterFlight : Pause);
            });
        }
    }

    /// <summary>Drops what is queued or under way, without an end.</summary>
    public void Clear()
    {
        figures.Clear();
        CancelCalls();
        foreach (GainSlot slot in slots)
        {
            slot.CancelCalls();
            slot.SetActive(false);
        }
    }
}
