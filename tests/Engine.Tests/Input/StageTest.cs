using System.Numerics;

namespace Engine.Tests.Input;

/// <summary>A test with a screen to touch: a camera, and the root in virtual pixels around the screen's centre.</summary>
public abstract class StageTest : WorldTest
{
    private Vector2 finger;
    private bool isDown;

    protected StageTest()
    {
        Root.LocalScale = new Vector3(2f / Screen.Height, 2f / Screen.Height, 2f / Screen.Height);
        Root.SetParent(World.Root);
        Camera = new ViewObject("Camera", World.Root).Add<Camera>();
    }

    protected Camera Camera { get; }

    /// <summary>A widget with a touch box that notes what happens to it.</summary>
    protected ViewObject Box(string name, float x, float y, float width, float height, ViewObject? parent = null, float z = 0, int depth = 0)
    {
        var box = new ViewObject(name, parent ?? Root) { LocalPosition = new(x, y, z), LocalScale = new(width, height, 1) };
        box.Add<Blank>().Depth = depth;
        box.Add<TouchBox>();
        box.Add<Witness>();
        return box;
    }

    protected static string Heard(ViewObject thing)
    {
        var notes = thing.Get<Witness>()!.Notes;
        string all = string.Join(' ', notes);
        notes.Clear();
        return all;
    }

    protected void Press(float x, float y) => Touch(x, y, true);

    protected void Drag(float byX, float byY) => Touch(finger.X + byX, finger.Y + byY, isDown);

    protected void Release() => Touch(finger.X, finger.Y, false);

    protected void Tap(float x, float y)
    {
        Press(x, y);
        Release();
    }

    private void Touch(float x, float y, bool down)
    {
        finger = new Vector2(x, y);
        isDown = down;
        Pointer.Feed(new Vector2(Screen.Width / 2f + x, Screen.Height / 2f + y), down);
        Frames();
    }

    public sealed class Blank : Widget
    {
        protected override void Draw(Painter painter) => painter.DrawBox(Shape, painter.TintOf(this));
    }

    public sealed class Witness : Component
    {
        public readonly List<string> Notes = [];

        private void OnPress(bool pressed) => Notes.Add(pressed ? "press" : "release");

        private void OnClick() => Notes.Add("click");

        private void OnDoubleClick() => Notes.Add("double");

        private void OnDrag(Vector2 step) => Notes.Add($"drag({step.X},{step.Y})");

        private void OnSelect(bool selected) => Notes.Add(selected ? "select" : "deselect");
    }
}
