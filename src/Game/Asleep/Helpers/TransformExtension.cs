namespace Game.Asleep.Helpers;

public static class TransformExtension
{
    /// <summary>The direct children in their order; none for a missing object.</summary>
    public static ViewObject[] GetAllChildren(this ViewObject? transform) => transform.IsAlive() ? [.. transform.Children] : [];

    public static ViewObject[] GetAllChildObjects(this ViewObject? transform) => transform.GetAllChildren();

    public static void DestroyAll(this object? _, IEnumerable<ViewObject> objects)
    {
        foreach (var thing in objects)
            thing.Destroy();
    }

    public static void ResetLocalPosition(this ViewObject transform) => transform.LocalPosition = Vector3.Zero;

    public static void ResetPosition(this ViewObject transform) => transform.Position = Vector3.Zero;

    public static void ResetLocalScale(this ViewObject transform) => transform.LocalScale = Vector3.One;

    public static void ResetLocalRotation(this ViewObject transform) => transform.LocalAngles = Vector3.Zero;

    /// <summary>Stands upright in the world, however the parents are turned.</summary>
    public static void ResetRotation(this ViewObject transform) => transform.Up = Vector3.UnitY;

    public static void LogTransform(this ViewObject transform) =>
        VDebug.Log($"local pos: {transform.LocalPosition}, scale: {transform.LocalScale}, rotation: {transform.LocalAngles}");
}
