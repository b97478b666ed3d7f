namespace Engine.Content;

/// <summary>Built-in resources by path, without extension and whatever the letter case.</summary>
public static class Resources
{
    public static ViewObject? Template(string path) => null;
}
