namespace Game.Events.Forests;

/// <summary>Turns its children like a carousel through the places where they stood at first. A release finishes the turn it has begun.</summary>
public sealed class MagicForestSelectorAnimation : Component
{
    private const float DragFactor = 0.1f, LargestStep = 0.1f, SnapFactor = 10, StepsPerSecond = 30;

    public DragControl m_DragControl = null!;

    /// <summary>Gets the index of the child in front.</summary>
    [SetByCode, NotCopied] public Action<int>? MoveEvent;

    private ViewObject[] m_selectItem = [];
    private Vector3[] m_pos = [];
    private Vector3[] m_scale = [];
    private int m_curIndex;

    /// <summary>How far the children are on their way to the next place; one is a whole place.</summary>
    private float delta;

    /// <summary>The step with which it snaps; 0 while it can be dragged.</summary>
    private float snapStep;

    public void TurnOnce(int direction)
    {
        if (snapStep == 0)
            snapStep = direction * LargestStep;
    }

    /// <summary>Brings to the front at once the child that is on its way there.</summary>
    public void EndTurn()
    {
        if (snapStep != 0)
            Advance(MathF.Sign(snapStep));
        snapStep = 0;
    }

    protected override void FirstShown()
    {
        m_selectItem = [.. Object.Children];
        m_pos = Array.ConvertAll(m_selectItem, item => item.LocalPosition);
        m_scale = Array.ConvertAll(m_selectItem, item => item.LocalScale);
        m_DragControl.PressEvent += OnPressed;
        m_DragControl.DragEvent += OnDragged;
    }

    protected override void Frame()
    {
        if (snapStep != 0 && Advance(snapStep * StepsPerSecond * Clock.FrameTime))
            snapStep = 0;
    }

    private void OnPressed(bool isDown)
    {
        if (!isDown && snapStep == 0)
            snapStep = Math.Clamp(delta * SnapFactor, -LargestStep, LargestStep);
    }

    private void OnDragged(Vector2 by)
    {
        if (snapStep == 0)
            Advance(Math.Clamp(by.X * Clock.FrameTime * DragFactor, -LargestStep, LargestStep));
    }

    /// <summary>Tells whether another child has come to the front.</summary>
    private bool Advance(float step)
    {
        delta = Math.Clamp(delta + step, -1, 1);
        int direction = Math.Sign(delta);
        float way = Math.Abs(delta);
        foreach ((int index, var item) in m_selectItem.Index())
        {
            int from = Wrap(index - m_curIndex), to = Wrap(from + direction);
            item.LocalPosition = Vector3.Lerp(m_pos[from], m_pos[to], way);
            item.LocalScale = Vector3.Lerp(m_scale[from], m_scale[to], way);
        }

        if (way < 1)
            return false;
        (m_curIndex, delta) = (Wrap(m_curIndex - direction), 0);
        MoveEvent?.Invoke(m_curIndex);
        return true;
    }

    private int Wrap(int place) => (place + m_selectItem.Length) % m_selectItem.Length;
}
