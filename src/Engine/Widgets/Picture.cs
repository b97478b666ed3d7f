namespace Engine.Widgets;

/// <summary>A texture of its own: a built-in picture by its path, or any texture, painted with a material.</summary>
public class Picture : Widget
{
    /// <summary>What is shown. With a material it is the material's main texture.</summary>
    public Texture? Texture { get; set; }

    /// <summary>A built-in picture, shown while no texture is set.</summary>
    public string? Path { get; set; }

    /// <summary>Without one the texture is painted plainly in the widget's colour.</summary>
    public Material? Material { get; set; }

    /// <summary>The part of the texture that is shown, 0 to 1 from the bottom left; beyond that it repeats.</summary>
    public Box2 UvRect { get; set; } = new(0, 0, 1, 1);

    public bool IsGray { get; set; }

    protected internal override void Draw(Painter painter) { }
}
