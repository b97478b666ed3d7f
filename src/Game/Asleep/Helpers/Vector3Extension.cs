namespace Game.Asleep.Helpers;

public static class Vector3Extension
{
    public static Vector2 XY(this Vector3 vector) => new(vector.X, vector.Y);

    /// <summary>Adds to the coordinate, as do the two below.</summary>
    public static Vector3 SetX(this Vector3 vector, float _newX) => vector + new Vector3(_newX, 0, 0);

    public static Vector3 SetY(this Vector3 vector, float _newY) => vector + new Vector3(0, _newY, 0);

    public static Vector3 SetZ(this Vector3 vector, float _newZ) => vector + new Vector3(0, 0, _newZ);
}
