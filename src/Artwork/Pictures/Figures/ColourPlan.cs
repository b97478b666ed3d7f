using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>Which colour each piece of a figure has, in the measures of its outline. All threads share it.</summary>
internal sealed class ColourPlan(Anatomy anatomy)
{
    /// <summary>Pieces below this share of the figure's square are buckles and teeth.</summary>
    private const float SmallPiece = 0.016f;

    private readonly Tone?[] pieces = [.. anatomy.Pieces.Select(piece => piece.Share < SmallPiece ? Materials.Pale : Materials.Own)];
    private readonly Dictionary<Anatomy.Piece, Tone> fillings = [];
    private readonly List<Part> areas = [];

    /// <summary>From back to front.</summary>
    public List<Part> Parts { get; } = [];

    public List<(SKPath Path, SKColor Heart, SKColor Edge)> Lights { get; } = [];

    /// <summary>Openings that something fills.</summary>
    public List<SKPath> Filled { get; } = [];

    public void PutOnAll(string material) => Array.Fill(pieces, Materials.SurfaceOf(material));

    public void PutOnPiece(string material, int number)
    {
        var piece = anatomy.Pieces[number];
        pieces[number] = Materials.Shines(material) ? null : Materials.SurfaceOf(material);
        if (pieces[number] == null)
            Shine(material, piece.Path);
    }

    public void PutIntoOpening(string material, int number, bool isWide)
    {
        var opening = (isWide ? anatomy.WideOpenings : anatomy.Openings)[number];
        Filled.Add(opening.Path);
        if (Materials.Shines(material))
            Shine(material, opening.Path);
        else
            fillings[opening] = Materials.SurfaceOf(material);
    }

    /// <param name="percent">Of the figure's width and height.</param>
    public void PutOnArea(string material, SKRect percent, bool isRound)
    {
        var all = anatomy.Silhouette.TightBounds;
        var area = new SKRect(
            all.Left + all.Width * percent.Left / 100, all.Top + all.Height * percent.Top / 100,
            all.Left + all.Width * percent.Right / 100, all.Top + all.Height * percent.Bottom / 100);
        using var builder = new SKPathBuilder();
        if (isRound || Materials.Shines(material))
            builder.AddOval(area);
        else
            builder.AddRect(area);
        var path = Shared(builder);
        if (Materials.Shines(material))
            Shine(material, path);
        else
            areas.Add(new Part(path, Materials.SurfaceOf(material), IsArea: true));
    }

    /// <summary>Eyes lie in openings, and openings in pieces: what is smaller lies over what is larger.</summary>
    public void Finish()
    {
        Parts.AddRange(anatomy.Pieces.Select((piece, i) => (piece.Share, Part: new Part(piece.Path, pieces[i]), Shows: pieces[i] != null))
            .Concat(anatomy.Openings.Concat(anatomy.WideOpenings)
            .Select(opening => (opening.Share, Part: new Part(opening.Path, fillings.GetValueOrDefault(opening)), Shows: true)))
            .Where(layer => layer.Shows).OrderByDescending(layer => layer.Share).Select(layer => layer.Part));
        Parts.AddRange(areas);
    }

    private void Shine(string material, SKPath path)
    {
        var (heart, edge) = Materials.LightOf(material);
        Lights.Add((path, heart, edge));
    }

    private static SKPath Shared(SKPathBuilder builder)
    {
        var path = builder.Detach();
        _ = path.TightBounds; // computed now, so that threads only read the shared path
        return path;
    }

    /// <param name="Tone">None for an opening.</param>
    /// <param name="IsArea">It colours what lies there and covers nothing else.</param>
    internal sealed record Part(SKPath Path, Tone? Tone, bool IsArea = false)
    {
        /// <summary>On a figure of this colour.</summary>
        public Tone ToneOn(Tone own) => ReferenceEquals(Tone, Materials.Own) ? own
            : ReferenceEquals(Tone, Materials.Pale) ? own with { Base = own.Light.Mix(own.Base, 0.4f) }
            : Tone!;
    }
}
