using System.Numerics;

namespace Engine.Input;

/// <summary>What lies under a point of the screen, and what covers what. It follows the order of drawing.</summary>
internal static class HitTesting
{
    /// <summary>The front-most camera that draws an object; its flag decides whether the object can be touched.</summary>
    public static Camera? CameraOf(ViewObject thing) => CameraOf(1 << thing.Layer);

    public static Camera? CameraOf(int layerMask)
    {
        Camera? front = null;
        var cameras = Display.Cameras;
        for (int i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            if ((camera.LayerMask & layerMask) != 0 && (front == null || camera.Depth >= front.Depth))
                front = camera;
        }

        return front;
    }

    /// <summary>The front-most box under a point of the screen.</summary>
    /// <param name="screen">The point in virtual pixels.</param>
    /// <param name="except">Is left out with all below it.</param>
    /// <param name="message">Only those that hear this message count.</param>
    public static TouchBox? Find(Vector2 screen, ViewObject? except, string? message = null) =>
        // Beside the screen wait views that slide in later. In a window of another shape a bar covers them.
        Screen.Contains(screen) ? FindAnywhere(screen, except, message) : null;

    /// <summary>
    /// Whether a pressed box still counts as touched where another box or none was found: a button that shrinks while
    /// pressed must not slip from under a finger at its edge.
    /// </summary>
    public static bool IsAlmostTouched(TouchBox box, Vector2 screen, TouchBox? found)
    {
        if (!box.IsRunning || CameraOf(box.Object) is not { TakesTouches: true } camera)
            return false;
        var world = camera.ToWorld(screen);
        var point = new Vector2(world.X, world.Y);
        return box.IsUnder(point, 0.1f) && !IsClippedAway(box.Object, point)
            && (found == null || IsInFront(box, camera, found, CameraOf(found.Object)!));
    }

    /// <summary>Whether something that takes touches lies over the middle of an object, which needn't take any itself.</summary>
    public static bool IsCovered(ViewObject thing)
    {
        if (CameraOf(thing) is not { } camera)
            return false;
        var own = thing.Get<TouchBox>() is { IsRunning: true } box ? box : null;
        var middle = (own?.WorldBox ?? Bounds.InWorld(thing)).Center;
        return FindAnywhere(camera.ToScreen(new Vector3(middle, 0)), thing) is { } other && !thing.IsUnder(other.Object)
            && IsInFront(other, CameraOf(other.Object)!, thing, own?.WorldZ ?? thing.Position.Z, camera);
    }

    /// <summary>
    /// The point of an object's own space, at the depth z, that a line through a point of the world meets. None when
    /// the object is scaled or turned to nothing.
    /// </summary>
    public static bool TryFind(ViewObject space, Vector2 world, float z, out Vector2 local)
    {
        var m = space.ToWorld;
        float x = world.X - m.M41 - z * m.M31;
        float y = world.Y - m.M42 - z * m.M32;
        float area = m.M11 * m.M22 - m.M21 * m.M12;
        if (area == 0)
        {
            local = default;
            return false;
        }

        local = new Vector2((x * m.M22 - y * m.M21) / area, (y * m.M11 - x * m.M12) / area);
        return true;
    }

    public static bool IsClippedAway(ViewObject thing, Vector2 world)
    {
        for (var panel = thing.GetInParents<Panel>(); panel != null; panel = panel.Outer)
        {
            if (panel.IsClipping && !(TryFind(panel.Object, world, 0, out var local) && panel.ClipBox.Contains(local)))
                return true;
        }

        return false;
    }

    /// <summary>Whether one of two objects comes later in the tree; what is below an object comes after it.</summary>
    public static bool IsLater(ViewObject thing, ViewObject other)
    {
        int depth = DepthOf(thing);
        int otherDepth = DepthOf(other);
        var a = thing;
        var b = other;
        for (int i = depth; i > otherDepth; i--)
            a = a.Parent!;
        for (int i = otherDepth; i > depth; i--)
            b = b.Parent!;
        if (a == b)
            return depth > otherDepth;
        while (a.Parent != b.Parent)
        {
            a = a.Parent!;
            b = b.Parent!;
        }

        return a.Index > b.Index;
    }

    private static TouchBox? FindAnywhere(Vector2 screen, ViewObject? except, string? message = null)
    {
        TouchBox? front = null;
        Camera? frontCamera = null;
        var boxes = TouchBox.Running;
        int layer = -1;
        Camera? camera = null;
        Vector2 point = default;
        for (int i = 0; i < boxes.Count; i++)
        {
            var box = boxes[i];
            // Neighbours mostly share a layer, and so camera and point.
            if (box.Object.Layer != layer)
            {
                layer = box.Object.Layer;
                camera = CameraOf(box.Object);
                point = camera?.ToWorld(screen) is { } world ? new Vector2(world.X, world.Y) : default;
            }

            if (camera is not { TakesTouches: true })
                continue;
            if (!box.IsUnder(point) || IsClippedAway(box.Object, point) || (except != null && box.Object.IsUnder(except)))
                continue;
            if (message != null && !box.Object.Hears(message))
                continue;
            if (front != null && !IsInFront(box, camera, front, frontCamera!))
                continue;
            front = box;
            frontCamera = camera;
        }

        return front;
    }

    private static bool IsInFront(TouchBox box, Camera camera, TouchBox other, Camera otherCamera) =>
        IsInFront(box, camera, other.Object, other.WorldZ, otherCamera);

    private static bool IsInFront(TouchBox box, Camera camera, ViewObject other, float otherWorldZ, Camera otherCamera)
    {
        if (camera.Depth != otherCamera.Depth)
            return camera.Depth > otherCamera.Depth;
        int z = Display.ZStep(box.WorldZ);
        int otherZ = Display.ZStep(otherWorldZ);
        if (z != otherZ)
            return z < otherZ;
        int depth = LowestDepth(box.Object) ?? 0;
        int otherDepth = LowestDepth(other) ?? 0;
        return depth != otherDepth ? depth > otherDepth : IsLater(box.Object, other);
    }

    // A container counts with its backmost widget: what else stands in it may be touched on its own.
    private static int? LowestDepth(ViewObject thing)
    {
        if (thing.Get<Widget>() is { } own)
            return own.Depth;
        int? lowest = null;
        foreach (var child in thing.Children.Span)
        {
            if (child.Shown && LowestDepth(child) is { } depth && (lowest == null || depth < lowest))
                lowest = depth;
        }

        return lowest;
    }

    private static int DepthOf(ViewObject thing)
    {
        int depth = 0;
        for (var place = thing.Parent; place != null; place = place.Parent)
            depth++;
        return depth;
    }
}
