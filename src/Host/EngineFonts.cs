namespace Host;

/// <summary>
/// Gives the engine the fonts that stand beside the program: Regular, Medium, SemiBold, Bold, ExtraBold; and Display for names and titles.
/// </summary>
public static class EngineFonts
{
    /// <summary>Alegreya's small letters are lower than Open Sans'.</summary>
    private const float DisplayScale = 1.2f;

    public static void Register()
    {
        string folder = Path.Combine(AppContext.BaseDirectory, "Fonts");
        foreach (string weight in new[] { "Regular", "Medium", "SemiBold", "Bold", "ExtraBold" })
            Fonts.Register(weight, File.ReadAllBytes(Path.Combine(folder, $"OpenSans-{weight}.ttf")));
        Fonts.Register("Display", File.ReadAllBytes(Path.Combine(folder, "Alegreya-ExtraBold.ttf")), DisplayScale);
    }
}
