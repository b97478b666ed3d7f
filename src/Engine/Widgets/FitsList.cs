using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// Makes a panel as high as the list in it needs, up to its own height. Grounds behind the list shrink with it, what
/// stands below the list moves up, and what stands before it, such as a word about an empty list, stays in its middle.
/// </summary>
public sealed class FitsList : Component, ILayout
{
    /// <summary>What stays where it is: the panel's upper edge or its middle.</summary>
    public Pivot Keeps = Pivot.Center;

    /// <summary>The least height of the list.</summary>
    public float Least;

    /// <summary>Its height while it has no entries.</summary>
    public float EmptyHeight = 110;

    /// <summary>The window on the list; the first one inside, unless set.</summary>
    public Panel? List;

    private readonly List<Widget> grounds = [];
    private readonly List<ViewObject> below = [];
    private readonly List<ViewObject> before = [];
    private float spare;

    public void Reposition()
    {
        if (!List.IsAlive() || !List.Object.Shown)
            return;
        float window = List.ClipSize.Y;
        float needed = HeightOfContent(List) is > 0 and var height ? MathF.Max(height, Least) : EmptyHeight;
        float unused = MathF.Round(MathF.Max(0, window - needed));
        if (unused == spare)
            return;
        float change = unused - spare;
        spare = unused;
        foreach (var ground in grounds)
        {
            ground.LocalScale -= new Vector3(0, change, 0);
            // A widget's shape reaches from its pivot by parts of its size.
            ground.LocalPosition += new Vector3(0, change * ground.Shape.Top, 0);
        }

        Move(below, change);
        Move(before, change / 2);
        FitTouch(List);
        if (Keeps == Pivot.Center)
            LocalPosition -= new Vector3(0, change / 2, 0);
    }

    protected internal override void Created()
    {
        List ??= Object.GetAll<Panel>(hiddenToo: true).Find(static panel => panel.Clip != ClipKind.None);
        if (List == null)
        {
            Log.Error($"{Object} fits no list, for there is none in it");
            return;
        }

        for (var level = List.Object; level != Object; level = level.Parent!)
            Sort(level.Parent!, level);
    }

    // Tables and grids that were asked for in this frame come first.
    protected internal override void LateFrame() => Layouts.Request(this);

    private static float HeightOfContent(Panel list)
    {
        // A list may count its window as content, so that it can be dragged.
        var content = list is ScrollPanel { customizeBounds: false } scrolled ? scrolled.bounds : Bounds.Of(list.Object);
        return content.IsEmpty ? 0 : list is ScrollPanel ? content.Height : list.ClipBox.Top - content.Bottom;
    }

    /// <summary>What moved up from below the list can be touched there.</summary>
    private void FitTouch(Panel list)
    {
        if (list.Object.Get<TouchBox>() is not { } touch)
            return;
        float z = touch.Center.Z;
        touch.FitsWidgets = spare == 0;
        if (touch.FitsWidgets)
            return;
        var window = list.ClipBox;
        touch.Size = new Vector3(window.Width, window.Height - spare, 0);
        touch.Center = new Vector3(window.Center.X, window.Center.Y + spare / 2, z);
    }

    private static void Move(List<ViewObject> things, float up)
    {
        foreach (var thing in things)
            thing.LocalPosition += new Vector3(0, up, 0);
    }

    /// <summary>Finds out how the neighbours of what holds the list follow it.</summary>
    private void Sort(ViewObject level, ViewObject holder)
    {
        var clip = List!.ClipBox;
        float top = List.Object.ToSpaceOf(level, new Vector3(0, clip.Top, 0)).Y;
        float bottom = List.Object.ToSpaceOf(level, new Vector3(0, clip.Bottom, 0)).Y;
        foreach (var thing in level.Children.Span)
        {
            if (thing == holder || thing.Get<ScrollBar>() != null)
                continue;
            var box = Bounds.Of(thing, level, hiddenToo: true);
            if (box.IsEmpty)
                box = box.With(new Vector2(thing.LocalPosition.X, thing.LocalPosition.Y));
            if (box.Top <= bottom + 1)
                below.Add(thing);
            else if (thing.Get<Sprite>() is { Kind: SpriteKind.Sliced } ground && box.Top >= top && box.Bottom <= bottom)
                grounds.Add(ground);
            else if (box.Top <= top && box.Bottom >= bottom)
                before.Add(thing);
        }
    }
}
