using System.Numerics;

namespace Host;

/// <summary>What a player sees of the world.</summary>
public static class Sight
{
    /// <summary>All texts that can be read on the screen, in the order of the tree.</summary>
    public static IReadOnlyList<string> Texts => World.Root.GetAll<Label>().Where(IsSeen).Select(Read).Where(text => text.Length > 0).ToList();

    /// <summary>What a label reads, on one line: where it wraps doesn't matter to whoever reads it.</summary>
    public static string Read(Label label) => label.LaidOutText.Replace('\n', ' ');

    public static Camera? CameraOf(ViewObject thing) =>
        Display.Cameras.LastOrDefault(camera => (camera.LayerMask & (1 << thing.Layer)) != 0);

    /// <summary>Drawn by a camera, on the screen, not faded away and not clipped away by its panels.</summary>
    public static bool IsSeen(Widget widget)
    {
        if (!widget.IsRunning || widget.Color.A <= 0 || CameraOf(widget.Object) is not { } camera)
            return false;
        var box = Bounds.InWorld(widget.Object);
        if (!box.Overlaps(ScreenOf(camera)))
            return false;
        for (var panel = widget.GetInParents<Panel>(); panel != null; panel = panel.Outer)
        {
            if (panel.Alpha <= 0 || (panel.IsClipping && !box.Overlaps(WorldBox(panel))))
                return false;
        }

        return true;
    }

    /// <summary>The part of the world that a camera shows.</summary>
    public static Box2 ScreenOf(Camera camera) =>
        Box2.Around(
            new Vector2(camera.Position.X, camera.Position.Y), new Vector2(2f * camera.Size * Screen.Width / Screen.Height, 2f * camera.Size));

    private static Box2 WorldBox(Panel panel)
    {
        var clip = panel.ClipBox;
        var corner = panel.Object.ToWorldPoint(new Vector3(clip.Left, clip.Bottom, 0));
        var other = panel.Object.ToWorldPoint(new Vector3(clip.Right, clip.Top, 0));
        return Box2.Empty.With(new Vector2(corner.X, corner.Y)).With(new Vector2(other.X, other.Y));
    }
}
