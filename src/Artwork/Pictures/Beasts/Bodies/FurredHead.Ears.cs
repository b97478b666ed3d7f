using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// The ears, each kind with an outline and its inside.
internal partial class FurredHead
{
    private void AddEar(Layers layers, float side)
    {
        SKPoint P(float x, float y) => On(side * x, skull.Top + y);
        float x = skull.Brow;
        SKPoint[] outer, inner;
        switch (skull.Ears)
        {
            case Ears.Pointed:
                outer = [P(3, 5), P(x * 0.55f, -11), P(x + 1, -23), P(x + 1, -23), P(x + 6, -6), P(x + 4, 16), P(10, 14)];
                inner = [P(8, 5), P(x * 0.72f, -8), P(x + 0.6f, -17), P(x + 0.6f, -17), P(x + 2.5f, -4), P(x, 12)];
                break;
            case Ears.Tall:
                outer = [P(3, 5), P(x * 0.5f, -14), P(x + 2, -28), P(x + 2, -28), P(x + 8, -8), P(x + 5, 16), P(10, 14)];
                inner = [P(8, 4), P(x * 0.7f, -10), P(x + 1.4f, -20), P(x + 1.4f, -20), P(x + 4, -6), P(x, 12)];
                break;
            case Ears.Round:
                outer = [P(x - 13, 3), P(x - 11, -9), P(x + 4, -13), P(x + 11, -1), P(x + 6, 13), P(x - 6, 15)];
                inner = [P(x - 6, 2), P(x - 4, -4), P(x + 3, -6), P(x + 6, 0), P(x + 3, 8)];
                break;
            case Ears.Small:
                outer = [P(x - 9, 4), P(x - 7, -5), P(x + 2, -7), P(x + 7, 1), P(x + 4, 10), P(x - 5, 11)];
                inner = [P(x - 4, 3), P(x - 3, -1), P(x + 2, -2), P(x + 3, 2), P(x + 1, 6)];
                break;
            case Ears.Long when side < 0:
                // One of them is bent.
                outer = [P(3, 8), P(2, -12), P(7, -30), P(18, -36), P(30, -26), P(33, -10), P(33, -10), P(23, -17), P(18, -14), P(15, 10)];
                inner = [P(7, 4), P(6, -12), P(10, -27), P(16, -26), P(14, -14), P(12, 6)];
                break;
            case Ears.Long:
                outer = [P(2, 8), P(1, -12), P(6, -38), P(13, -44), P(18, -28), P(15, 10)];
                inner = [P(6, 4), P(5, -14), P(9, -34), P(12, -36), P(14, -22), P(11, 6)];
                break;
            case Ears.Spoon:
                outer = [P(x - 11, 8), P(x - 10, -14), P(x + 1, -37), P(x + 12, -42), P(x + 17, -28), P(x + 11, -4), P(x + 4, 12)];
                inner = [P(x - 5, 4), P(x - 4, -14), P(x + 4, -31), P(x + 10, -34), P(x + 12, -24), P(x + 6, -2)];
                break;
            case Ears.Hanging:
                outer = [P(x - 9, 2), P(x + 1, 0), P(x + 9, 16), P(x + 15, 42), P(x + 9, 64), P(x - 3, 60), P(x - 4, 40), P(x - 3, 20)];
                inner = [P(x + 1, 30), P(x + 5, 34), P(x + 6, 50), P(x + 1, 50)];
                break;
            case Ears.Fluffy:
                var tufts = Fur.Tufts(P(x - 4, -6), P(x + 15, 14), 6, side * 5).ToArray();
                outer = [P(x - 16, 6), P(x - 12, -8), .. tufts, P(x + 6, 20), P(x - 6, 20)];
                inner = [P(x - 4, 4), P(x, -2), P(x + 9, 4), P(x + 9, 14), P(x + 2, 15)];
                break;
            case Ears.Fan:
                outer =
                [
                    P(x - 8, 6), P(x + 4, -8), P(x + 24, -10), P(x + 38, 6), P(x + 36, 28), P(x + 24, 50), P(x + 18, 54), P(x + 6, 44), P(x - 8, 36),
                ];
                inner = [P(x + 4, 6), P(x + 20, -1), P(x + 30, 10), P(x + 28, 26), P(x + 19, 42), P(x + 6, 34)];
                break;
            case Ears.Flap:
                outer = [P(x - 8, 22), P(x + 8, 14), P(x + 20, 20), P(x + 20, 38), P(x + 10, 50), P(x - 6, 44)];
                inner = [P(x + 2, 28), P(x + 12, 24), P(x + 14, 36), P(x + 6, 42)];
                break;
            default:
                outer = [P(x - 6, 10), P(x + 4, 2), P(x + 18, -2), P(x + 30, 1), P(x + 30, 1), P(x + 22, 15), P(x + 8, 20), P(x - 6, 20)];
                inner = [P(x + 1, 11), P(x + 10, 5), P(x + 26, 2.5f), P(x + 26, 2.5f), P(x + 17, 13), P(x + 6, 16)];
                break;
        }

        var colour = beast.Has("patches") ? dark : coat;
        layers.Add(Curves.Closed(outer), colour);
        if (beast.Has("tips"))
            layers.Tint(Curves.Closed(P(0, -40), P(x + 20, -40), P(x + 20, -9), P(x + 1, -13), P(4, -7)), dark);
        layers.Tint(Curves.Closed(inner), beast.Has("patches") ? dark.Mix(SKColors.White, 0.14f) : Pink.Mix(colour, 0.3f).Mix(Dusk, 0.3f));
        layers.Dent(Curves.Closed(inner), 0.6f);
        if (skull.Ears is Ears.Pointed or Ears.Tall && !beast.Has("patches"))
            layers.Tint(Curves.Closed(
                P(3, 12), P(5, 2), P(x * 0.62f, -9), P(x * 0.62f, -9), P(x * 0.68f, -2), P(x * 0.86f, -7),
                P(x * 0.86f, -7), P(x * 0.8f, 2), P(x, 0), P(x, 0), P(x - 4, 12)), pale.Mix(coat, 0.2f));
    }
}
