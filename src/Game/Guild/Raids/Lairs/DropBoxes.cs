namespace Game.Guild.Raids.Lairs;

/// <summary>The boxes that fall from a boss as its health does. After a victory they open one by one; a tap skips the waiting.</summary>
public sealed class DropBoxes : Component
{
    private const float FlightSeconds = 0.3f;
    private const float StepSeconds = 3;

    private static readonly Vector3 Stage = new(0, 0, -30);

    public List<ViewObject> giftBox = [];
    public ViewObject maskObject = null!;
    public ViewObject contents = null!;
    public RewardStrip giftResultList = null!;

    private readonly List<(Vector3 Place, Vector3 Scale)> shelf = [];
    private List<GuildBossDropBox> boxes = [];
    private int giftBoxShowIndex;
    private Action? nextStep;
    private Action? collected;

    /// <summary>Puts all boxes away. Fewer boxes than slots take the last ones; those beyond are left out.</summary>
    public void SetContent(IEnumerable<GuildBossDropBox>? dropped)
    {
        CancelCalls();
        boxes = [.. (dropped ?? []).Take(giftBox.Count)];
        maskObject.Active = contents.Active = false;
        foreach ((int i, var slot) in giftBox.Index())
        {
            Tween.StopAll(slot);
            (slot.LocalPosition, slot.LocalScale) = shelf[i];
            slot.Active = false;
        }
    }

    /// <summary>Shows those that have fallen at this share of health.</summary>
    public void Drop(float healthLeft)
    {
        // An empty bar keeps a trace, and 0.4f is a little more than 40 per cent.
        const float rounding = 0.0001f;
        foreach ((int i, var box) in boxes.Index())
            SlotOf(i).Active = box.hasItems && healthLeft * 100 <= box.progress + rounding;
    }

    public void Open(Action done)
    {
        (giftBoxShowIndex, collected) = (0, done);
        OpenNext();
    }

    protected override void Created() => shelf.AddRange(giftBox.Select(slot => (slot.LocalPosition, slot.LocalScale)));

    private ViewObject SlotOf(int box) => giftBox[giftBox.Count - boxes.Count + box];

    private void OpenNext()
    {
        contents.Active = false;
        giftBoxShowIndex = boxes.FindIndex(giftBoxShowIndex, box => box.hasItems);
        maskObject.Active = giftBoxShowIndex >= 0;
        if (giftBoxShowIndex < 0)
        {
            collected?.Invoke();
            return;
        }

        var slot = SlotOf(giftBoxShowIndex);
        slot.Active = true;
        Tween.Move(slot, Stage, FlightSeconds);
        Tween.Scale(slot, Vector3.One, FlightSeconds);
        SoundHelper.PlaySFX(SoundName.ON_GUILDRAID_RESULTS);
        Await(ShowDropBox);
    }

    private void ShowDropBox()
    {
        contents.Active = true;
        giftResultList.SetRewards(boxes[giftBoxShowIndex].items);
        SlotOf(giftBoxShowIndex++).Active = false;
        Await(OpenNext);
    }

    private void Await(Action step)
    {
        nextStep = step;
        CallLater(GoOn, StepSeconds);
    }

    private void GoOn()
    {
        CancelCalls();
        nextStep?.Invoke();
    }
}
