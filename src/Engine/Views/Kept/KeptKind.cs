namespace Engine.Views.Kept;

/// <summary>What follows in a kept view.</summary>
internal enum KeptKind : byte
{
    Nothing,
    False,
    True,
    Whole,
    Broken,
    Text,
    Number,
    Member,
    Vector2,
    Vector3,
    Color,
    Structure,
    List,
    Part,
    OtherPart,
    Texture,
    Sound,
    Atlas,
    Material,
    Record,
    KnownRecord,
}
