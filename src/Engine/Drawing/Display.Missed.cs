namespace Engine.Drawing;

// Textures are discarded to make room for others, also while somebody looks at them.
public static partial class Display
{
    private static readonly HashSet<Texture> missed = [];

    /// <summary>A widget was to be drawn, but its texture has no content any more.</summary>
    internal static void Miss(Texture texture) => missed.Add(texture);

    /// <summary>Lets those who can bring the missed textures back do so, now that the drawing is over.</summary>
    internal static void TellMissed()
    {
        if (missed.Count == 0)
            return;
        HashSet<Texture> seen = [];
        foreach (Widget widget in order.Widgets)
        {
            if (widget.SeenIn == DrawingNumber)
                widget.AddTextures(seen);
        }

        foreach (Texture texture in missed)
        {
            try
            {
                texture.Missed?.Invoke(seen);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Bringing back {texture}");
            }
        }

        missed.Clear();
    }
}
