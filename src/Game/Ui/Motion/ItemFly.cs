using System.Collections;

namespace Game.Ui.Motion;

/// <summary>An icon that jumps out, bounces and flies to a counter.</summary>
public sealed class ItemFly : Component
{
    private const float Arrival = 0.1f;
    private const float FinishSeconds = 0.5f;

    /// <summary>By default the first sprite below.</summary>
    public Sprite? spr_icon;

    /// <summary>The jump's first direction; its x differs from item to item.</summary>
    public Vector3 moveDir = new(0, 220, 0);

    public float speed = 2.5f;

    /// <summary>How fast the jump falls.</summary>
    public float reduce = 600;

    /// <summary>How far below its start the jump ends.</summary>
    public int jumpHeight = 80;

    /// <summary>Seconds of bouncing.</summary>
    public float jumpTime = 0.5f;

    private int mIndex;
    private int xOffset;
    private float delay;
    private Vector3 startPos;
    private Vector2 targetPosition;
    private Action? OnFlyFinished;

    /// <summary>The place among all items, by which they start one after another.</summary>
    [SetByCode, NotCopied]
    public int MIndex
    {
        get => mIndex;
        set
        {
            mIndex = value;
            Init();
        }
    }

    public void Init()
    {
        delay = mIndex * 0.02f + 0.1f;
        startPos = new Vector3(Dice.Shared.Next(-100, 100), 0, 0);
    }

    /// <summary>Flies when it is one of the first <paramref name="count"/> items; the last of them tells of the end, once.</summary>
    public void PlayAnim(int count, Vector3 target, Action? finish)
    {
        if (mIndex >= count)
            return;
        if (mIndex == count - 1 && finish != null)
            OnFlyFinished = finish;
        StopRoutines();
        targetPosition = new Vector2(target.X, target.Y);
        StartRoutine(Fly());
    }

    public void ShowItem(bool isShown)
    {
        if (spr_icon.IsAlive())
            spr_icon.On = isShown;
    }

    protected override void Created()
    {
        spr_icon ??= GetInChildren<Sprite>(hiddenToo: true);
        xOffset = Dice.Shared.Next(-100, 100);
        ShowItem(false);
    }

    // What was flying then never arrives; a later flight must not tell of it.
    protected override void Disabled() => OnFlyFinished = null;

    private IEnumerator Fly()
    {
        for (float wait = delay; wait > 0; wait -= Clock.FrameTime)
            yield return null;
        LocalPosition = startPos;
        ShowItem(true);

        var velocity = moveDir with { X = xOffset };
        while (LocalPosition.Y > -jumpHeight)
        {
            LocalPosition += velocity * Clock.FrameTime * speed;
            velocity.Y -= reduce * Clock.FrameTime;
            yield return null;
        }

        float step = Clock.FrameTime;
        float angle = 0;
        float left = jumpTime;
        while (left > 0)
        {
            left -= step;
            angle += 0.1f;
            LocalPosition += new Vector3(0, MathF.Cos(angle) * left * speed, 0);
            yield return null;
        }

        while (Vector2.Distance(new Vector2(Position.X, Position.Y), targetPosition) > Arrival)
        {
            Position = Turn(Position, new Vector3(targetPosition, Position.Z), Clock.FrameTime * speed);
            yield return null;
        }

        LocalPosition = startPos;
        ShowItem(false);
        if (OnFlyFinished == null)
            yield break;
        yield return Wait.Seconds(FinishSeconds);
        var finished = OnFlyFinished;
        OnFlyFinished = null;
        finished?.Invoke();
    }

    /// <summary>A part of the way on an arc around the screen's middle.</summary>
    private static Vector3 Turn(Vector3 from, Vector3 to, float part)
    {
        part = Math.Clamp(part, 0, 1);
        float length = float.Lerp(from.Length(), to.Length(), part);
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / (from.Length() * to.Length()), -1, 1));
        float sine = MathF.Sin(angle);
        // From or to the middle itself, or straight across it, there is no arc.
        if (!(sine > 0.001f))
            return Vector3.Lerp(from, to, part);
        var direction = (MathF.Sin((1 - part) * angle) * Vector3.Normalize(from) + MathF.Sin(part * angle) * Vector3.Normalize(to)) / sine;
        return direction * length;
    }
}
