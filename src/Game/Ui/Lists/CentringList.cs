using System.Diagnostics.CodeAnalysis;

namespace Game.Ui.Lists;

/// <summary>Entries of a scrolling list of which one comes to stand in the middle after each drag or turn of the wheel.</summary>
public abstract class CentringList : Component, ILayout
{
    public float springStrength = 8f;

    /// <summary>When the entry stands in the middle.</summary>
    public Action? onFinished;

    private ScrollPanel? mDrag;

    public ViewObject? centeredObject { get; private set; }

    /// <summary>Centres the entry that the list would come to by its momentum.</summary>
    public void Recenter()
    {
        if (!FindPanel(out var panel) || !panel.IsClipping)
            return;
        var aim = Middle(panel) - panel.momentum * (panel.momentumAmount * 0.1f);
        panel.momentum = Vector3.Zero;
        CentreOn(Choose(aim), springStrength);
    }

    void ILayout.Reposition()
    {
        if (centeredObject.IsAlive())
            CentreOn(centeredObject, springStrength);
        else
            Recenter();
    }

    /// <summary>Once the entries have their places.</summary>
    protected override void Enabled() => Layouts.Request(this);

    /// <summary>The entry to centre; the aim is a point of the world.</summary>
    protected abstract ViewObject? Choose(Vector3 aim);

    /// <summary>An entry's place, moved by what is to stand in the middle with it.</summary>
    protected virtual Vector3 PlaceOf(ViewObject entry, ViewObject panel) => entry.ToSpaceOf(panel, Vector3.Zero);

    protected virtual void OnFinished() => onFinished?.Invoke();

    protected void CentreOn(ViewObject? entry, float strength)
    {
        centeredObject = entry;
        if (entry == null || !FindPanel(out var panel))
            return;
        var way = PlaceOf(entry, panel.Object) - new Vector3(panel.ClipCenter, 0);
        way = new Vector3(panel.scale.X == 0 ? 0 : way.X, panel.scale.Y == 0 ? 0 : way.Y, 0);
        panel.SpringTo(panel.LocalPosition - way, strength, OnFinished);
    }

    protected ViewObject? Nearest(Vector3 point, int start, int end)
    {
        ViewObject? nearest = null;
        float least = float.MaxValue;
        for (int i = start; i < end; i++)
        {
            float distance = Vector3.DistanceSquared(Object.Children[i].Position, point);
            if (distance >= least)
                continue;
            least = distance;
            nearest = Object.Children[i];
        }

        return nearest;
    }

    /// <summary>The entry in the middle now.</summary>
    protected ViewObject? FindMiddle() => FindPanel(out var panel) ? Nearest(Middle(panel), 0, Object.Children.Count) : null;

    private static Vector3 Middle(ScrollPanel panel) => panel.Object.ToWorldPoint(new Vector3(panel.ClipCenter, 0));

    private bool FindPanel([NotNullWhen(true)] out ScrollPanel? panel)
    {
        panel = mDrag.OrNone();
        if (panel != null)
            return true;
        panel = mDrag = GetInParents<ScrollPanel>();
        if (panel == null)
        {
            Log.Warning($"{GetType().Name} requires {nameof(ScrollPanel)} on a parent object in order to work");
            On = false;
            return false;
        }

        panel.onDragFinished = panel.onWheelFinished = DragFinished;
        panel.onWheel = FollowWheel;
        if (panel.horizontalScrollBar.IsAlive())
            panel.horizontalScrollBar.OnDragFinished = DragFinished;
        if (panel.verticalScrollBar.IsAlive())
            panel.verticalScrollBar.OnDragFinished = DragFinished;
        return true;
    }

    // Named at once, for a button that is pressed on the way means this one already.
    private void FollowWheel(Vector3 way)
    {
        if (On && FindPanel(out var panel))
            centeredObject = Choose(panel.Object.ToWorldPoint(new Vector3(panel.ClipCenter, 0) - way));
    }

    private void DragFinished()
    {
        if (On)
            Recenter();
    }
}
