using System.Globalization;
using System.Numerics;

namespace Engine.Views;

/// <summary>
/// Works out where an element stands while its file is read, so that edges and flows cost nothing later. Each element
/// has an area from which the anchors and percentages of those inside it reckon.
/// </summary>
internal static class ViewPlacement
{
    /// <summary>The area of a view: the screen below its top left corner.</summary>
    public static Box2 View => new(0, -Screen.Height, Screen.Width, 0);

    /// <summary>Places an element inside an area and gives its own one.</summary>
    public static Box2 Place(ViewObject thing, ViewPlan plan, Box2 around, Action<string, string> report)
    {
        var at = Read(plan, ViewWords.At, Vector3.Zero, report);
        var anchor = Read<Pivot>(plan, ViewWords.Anchor, report);
        var pivot = Read<Pivot>(plan, ViewWords.Pivot, report);
        var size = ReadSize(plan, around, report);
        thing.LocalAngles = ReadTurn(plan, report);
        var corner = anchor is { } edge ? PointOf(around, edge) : Vector2.Zero;

        if (thing.Get<Widget>() is { } widget)
        {
            PlaceWidget(widget, size, pivot ?? anchor);
            if (anchor != null && pivot != null && widget is not Label)
                corner -= PointOf(widget.Shape, anchor.Value) * new Vector2(widget.LocalScale.X, widget.LocalScale.Y);
            thing.LocalPosition = new Vector3(corner, 0) + at;
            return widget.Shape.Scaled(widget.LocalScale);
        }

        var own = size is { } given ? BoxOf(given, pivot ?? Pivot.Center) : Box2.Empty;
        if (anchor != null && size != null)
            corner -= PointOf(own, anchor.Value);
        thing.LocalPosition = new Vector3(corner, 0) + at;
        thing.LocalScale = ReadZoom(plan, report);
        if (size != null)
            return own;
        // Without a size an element is but a point inside the area around it.
        var place = thing.LocalPosition;
        return new Box2(around.Left - place.X, around.Bottom - place.Y, around.Right - place.X, around.Top - place.Y);
    }

    /// <summary>Sets elements in a row or column around a middle: "down 12" or "right 20".</summary>
    public static void Flow(string text, Vector2 middle, List<(ViewObject Thing, Box2 Area)> things, Action<string> report)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float gap = 0;
        if (words is not ["down" or "right", ..] || (words.Length > 1 && !TryNumber(words[1], out gap)) || words.Length > 2)
        {
            report($"\"{text}\" is no flow; write \"down 12\" or \"right 20\"");
            return;
        }

        bool isDown = words[0] == "down";
        float length = things.Sum(t => isDown ? t.Area.Height : t.Area.Width) + gap * (things.Count - 1);
        float end = isDown ? middle.Y + length / 2 : middle.X - length / 2;
        foreach (var (thing, own) in things)
        {
            var place = thing.LocalPosition;
            thing.LocalPosition = isDown ? place with { Y = MathF.Round(end - own.Top) } : place with { X = MathF.Round(end - own.Left) };
            end += isDown ? -own.Height - gap : own.Width + gap;
        }
    }

    private static void PlaceWidget(Widget widget, Vector2? size, Pivot? pivot)
    {
        if (pivot != null)
            widget.Pivot = pivot.Value;
        if (size is { } given)
            widget.LocalScale = new Vector3(given, 1);
        else
            widget.MakePixelPerfect();
    }

    private static Vector3 ReadTurn(ViewPlan plan, Action<string, string> report)
    {
        if (plan.Value(ViewWords.Turn) is not { } text)
            return Vector3.Zero;
        switch (ViewValues.Numbers(text))
        {
            case [var angle]: return new Vector3(0, 0, angle);
            case [var x, var y, var z]: return new Vector3(x, y, z);
            default:
                report(ViewWords.Turn, "an angle in degrees");
                return Vector3.Zero;
        }
    }

    private static Vector3 ReadZoom(ViewPlan plan, Action<string, string> report)
    {
        if (plan.Value(ViewWords.Zoom) is not { } text)
            return Vector3.One;
        switch (ViewValues.Numbers(text))
        {
            case [var all]: return new Vector3(all, all, 1);
            case [var x, var y]: return new Vector3(x, y, 1);
            default:
                report(ViewWords.Zoom, "one or two numbers");
                return Vector3.One;
        }
    }

    private static Vector3 Read(ViewPlan plan, string word, Vector3 other, Action<string, string> report)
    {
        if (plan.Value(word) is not { } text)
            return other;
        if (ViewValues.Read(typeof(Vector3), text) is Vector3 value)
            return value;
        report(word, "two or three numbers: \"x y\" or \"x y z\"");
        return other;
    }

    private static T? Read<T>(ViewPlan plan, string word, Action<string, string> report) where T : struct, Enum
    {
        if (plan.Value(word) is not { } text)
            return null;
        if (ViewValues.Read(typeof(T), text) is T value)
            return value;
        report(word, "one of " + string.Join(", ", Enum.GetNames<T>()));
        return null;
    }

    private static Vector2? ReadSize(ViewPlan plan, Box2 around, Action<string, string> report)
    {
        if (plan.Value(ViewWords.Size) is not { } text)
            return null;
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length is 1 or 2 && TryLength(parts[0], around.Width, out float width) && TryLength(parts[^1], around.Height, out float height))
            return new Vector2(width, height);
        report(ViewWords.Size, "\"width height\"; each a number or a part of the space around: 100%-40");
        return null;
    }

    /// <summary>Reads a number, or a part of something whole: "100%-40".</summary>
    public static bool TryLength(string text, float whole, out float length)
    {
        int percent = text.IndexOf('%');
        if (percent < 0)
            return TryNumber(text, out length);
        length = 0;
        float more = 0;
        if (!TryNumber(text[..percent], out float part) || (percent < text.Length - 1 && !TryNumber(text[(percent + 1)..], out more)))
            return false;
        length = MathF.Round(whole * part / 100f + more);
        return true;
    }

    private static bool TryNumber(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    private static Box2 BoxOf(Vector2 size, Pivot pivot)
    {
        var corner = pivot.Offset() * size;
        return new Box2(corner.X, corner.Y - size.Y, corner.X + size.X, corner.Y);
    }

    private static Vector2 PointOf(Box2 box, Pivot anchor)
    {
        var part = anchor.Offset();
        return new Vector2(box.Left - part.X * box.Width, box.Top - part.Y * box.Height);
    }

    private static Box2 Scaled(this Box2 box, Vector3 scale) =>
        new(box.Left * scale.X, box.Bottom * scale.Y, box.Right * scale.X, box.Top * scale.Y);
}
