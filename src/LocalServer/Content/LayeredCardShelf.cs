using System.Text;
using Artwork.Pictures;
using Engine.Bundles;

namespace LocalServer.Content;

/// <summary>
/// The art of the greatest cards in layers, in two sizes. A bundle holds a picture for each layer, and a view file that bears
/// the art's id and lays them over each other.
/// </summary>
internal sealed class LayeredCardShelf : IShelf
{
    /// <summary>From back to front. Those with a number move, the lower the further.</summary>
    private static readonly string[] Layers = ["3", "2", "1", "0", "shade"];

    private const string Creature = "1";

    /// <summary>What moves and fills the card is larger than it, so that no edge shows.</summary>
    private const float Zoom = 1.04f;

    private static readonly (string Path, int Width, int Height)[] Sizes = [("card/cardPrefab_s3_", 360, 540), ("card/cardPrefab_s4_", 640, 960)];

    private readonly Dictionary<string, BundlePlan> plans = new(StringComparer.OrdinalIgnoreCase);

    public LayeredCardShelf(PictureMaker maker, World.World world)
    {
        foreach (int card in world.CardLooks.Where(look => look.IsLayered).Select(look => look.Id))
        {
            foreach (var (path, width, height) in Sizes)
                plans[path + card] = Plan(maker, card, width, height);
        }
    }

    public IEnumerable<string> Paths => plans.Keys;

    public BundlePlan? Find(string path) => plans.GetValueOrDefault(path);

    private static BundlePlan Plan(PictureMaker maker, int card, int width, int height)
    {
        string view = View(width, height);
        string state = string.Concat(Layers.Select(layer => maker.StateOf(NameOf(layer, card))));
        return new BundlePlan($"{view} {state}", bundle =>
        {
            bundle.Add($"{card}", AssetKind.View, Encoding.UTF8.GetBytes(view));
            foreach (string layer in Layers)
            {
                int over = (int)MathF.Round(height * OverhangOf(layer));
                bundle.AddPicture(layer, $"{view} {maker.StateOf(NameOf(layer, card))}",
                    () => maker.Make(NameOf(layer, card), width + 2 * over, height + over)!);
            }
        });
    }

    private static string NameOf(string layer, int card) => $"Cards/layers/{layer}_{card}";

    private static float OverhangOf(string layer) => layer == Creature ? CardArt.Overhang : 0;

    private static string View(int width, int height)
    {
        var pictures = Layers.Select(layer =>
        {
            float zoom = layer is "shade" or Creature ? 1 : Zoom, over = MathF.Round(height * OverhangOf(layer));
            return FormattableString.Invariant(
                $"""<Picture name="{layer}" texture="{layer}" size="{width * zoom + 2 * over} {height * zoom + over}" at="0 {-over / 2}"/>""");
        });
        return $"<group>{string.Concat(pictures)}</group>";
    }
}
