using System.Numerics;

namespace Engine.Scene;

public partial class ViewObject
{
    private Vector3 localPosition;
    private Vector3 localScale = Vector3.One;
    private Vector3 localAngles;
    private Matrix4x4 toWorld = Matrix4x4.Identity;
    private bool isMoved = true;

    /// <summary>Where the object stands in its parent; y grows upwards, smaller z is nearer.</summary>
    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            if (localPosition.Z != value.Z && Shown)
                Display.MarkOrder();
            localPosition = value;
            MarkMoved();
        }
    }

    /// <summary>A widget's size in virtual pixels, a container's factor. Zeros are legal.</summary>
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            if (localScale.Z != value.Z && Shown)
                Display.MarkOrder();
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>Turns about the three axes in degrees, 0 to 360; z turns in the plane of the screen.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            var angles = new Vector3(Wrap(value.X), Wrap(value.Y), Wrap(value.Z));
            if (localAngles == angles)
                return;
            localAngles = angles;
            MarkMoved();
        }
    }

    /// <summary>The place in the world: its origin is the screen's centre, and the screen is 2 units high.</summary>
    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocalPoint(value);
    }

    /// <summary>The local axis "up" as it points in the world; setting it turns the object in the plane of the screen.</summary>
    public Vector3 Up
    {
        get
        {
            var up = Vector3.TransformNormal(Vector3.UnitY, ToWorld);
            return up == Vector3.Zero ? Vector3.UnitY : Vector3.Normalize(up);
        }
        set
        {
            var up = Parent == null ? value : Parent.ToLocalPoint(value) - Parent.ToLocalPoint(Vector3.Zero);
            LocalAngles = new Vector3(0, 0, MathF.Atan2(-up.X, up.Y) * 180f / MathF.PI);
        }
    }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (isMoved)
            {
                toWorld = Parent == null ? LocalMatrix() : LocalMatrix() * Parent.ToWorld;
                isMoved = false;
            }

            return toWorld;
        }
    }

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// <summary>A point of the world in this object's space. Where a scale is 0 the answer is 0 along that axis.</summary>
    public Vector3 ToLocalPoint(Vector3 world)
    {
        var point = (Parent == null ? world : Parent.ToLocalPoint(world)) - localPosition;
        if (localAngles != Vector3.Zero)
            point = Vector3.Transform(point, Matrix4x4.Transpose(Rotation()));
        return new Vector3(Divide(point.X, localScale.X), Divide(point.Y, localScale.Y), Divide(point.Z, localScale.Z));
    }

    /// <summary>A point of this object's space in another object's space.</summary>
    public Vector3 ToSpaceOf(ViewObject other, Vector3 local) => other.ToLocalPoint(ToWorldPoint(local));

    internal void MarkMoved()
    {
        if (Shown)
            Display.MarkPart();
        MarkMovedBelow();
    }

    // An object whose matrix is out of date has only such objects below it, so the walk can stop there.
    private void MarkMovedBelow()
    {
        if (isMoved)
            return;
        isMoved = true;
        foreach (var child in Children.Span)
            child.MarkMovedBelow();
        foreach (var template in templates)
            template.MarkMovedBelow();
    }

    private static float Wrap(float angle)
    {
        float wrapped = angle % 360f;
        return wrapped < 0 ? wrapped + 360f : wrapped;
    }

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;

    /// <summary>From the parent's space into this one; axes of scale 0 collapse to 0.</summary>
    internal Matrix4x4 InverseMatrix()
    {
        var matrix = Matrix4x4.CreateTranslation(-localPosition);
        if (localAngles != Vector3.Zero)
            matrix *= Matrix4x4.Transpose(Rotation());
        return matrix * Matrix4x4.CreateScale(Divide(1, localScale.X), Divide(1, localScale.Y), Divide(1, localScale.Z));
    }

    internal Matrix4x4 LocalMatrix()
    {
        var matrix = Matrix4x4.CreateScale(localScale);
        if (localAngles != Vector3.Zero)
            matrix *= Rotation();
        matrix.Translation = localPosition;
        return matrix;
    }

    private Matrix4x4 Rotation()
    {
        const float radians = MathF.PI / 180f;
        return Matrix4x4.CreateRotationX(localAngles.X * radians)
            * Matrix4x4.CreateRotationY(localAngles.Y * radians)
            * Matrix4x4.CreateRotationZ(localAngles.Z * radians);
    }
}
