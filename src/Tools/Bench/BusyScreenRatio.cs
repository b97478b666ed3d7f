using System.Numerics;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>
/// A frame of a busy screen, its step included, as a multiple of the time that the same pictures and texts take when they
/// are drawn bare. One of ten clipped panels scrolls.
/// </summary>
internal sealed class BusyScreenRatio : Figure
{
    private const int Pictures = 300;
    private const int Texts = 100;
    private const int Panels = 10;
    private const int Kinds = 40;
    private const int Size = 80;
    private const int FontSize = 20;

    public override string Name => "busy_screen_ratio";

    public override string Unit => "times";

    public override double? Most => 1.5;

    public override double Measure()
    {
        var source = new BenchPictures();
        Engine.Content.Pictures.Source = source;
        using var stage = new Stage();
        var scrolling = Build(stage);
        using var bare = new BareScreen(source);

        var game = new Samples();
        var plain = new Samples();
        for (int i = 0; i < 140; i++)
        {
            Action frame = () =>
            {
                scrolling.LocalPosition += Vector3.UnitY;
                stage.Frame();
            };
            if (i < 20)
            {
                frame();
                bare.Draw(stage.Canvas);
                continue;
            }

            // In turns, so that a busy machine slows both.
            game.Time(frame);
            plain.Time(() => bare.Draw(stage.Canvas));
        }

        return game.Median / plain.Median;
    }

    private static ViewObject Build(Stage stage)
    {
        var scrolling = stage.Corner;
        for (int panel = 0; panel < Panels; panel++)
        {
            var frame = new ViewObject("Panel", stage.Corner);
            var clip = frame.Add<Panel>();
            clip.Clip = ClipKind.Hard;
            clip.ClipRange = new Vector4(Screen.Width / 2f, -Screen.Height / 2f, Screen.Width - 20, Screen.Height - 20);
            scrolling = new ViewObject("Content", frame);
            for (int i = panel; i < Pictures; i += Panels)
            {
                var place = PlaceOf(i, Pictures);
                Stage.Add<Sprite>(scrolling, place.X, place.Y, Size, Size).SpriteName = $"stone{i % Kinds}";
            }

            for (int i = panel; i < Texts; i += Panels)
            {
                var place = PlaceOf(i, Texts);
                Stage.Add<Label>(scrolling, place.X, place.Y, FontSize, FontSize).Text = TextOf(i);
            }
        }

        return scrolling;
    }

    private static SKPoint PlaceOf(int index, int count)
    {
        int columns = (int)MathF.Ceiling(MathF.Sqrt(count * 16f / 9f));
        int rows = (count + columns - 1) / columns;
        return new SKPoint(index % columns * (Screen.Width - Size) / columns, index / columns * (Screen.Height - Size) / rows);
    }

    private static string TextOf(int index) => $"Card {index}: {index * 37} gold";

    /// <summary>The same pictures and texts without scene, widgets and panels.</summary>
    private sealed class BareScreen(BenchPictures source) : IDisposable
    {
        private readonly SKPaint paint = new() { IsAntialias = true, Color = SKColors.White };
        private readonly SKFont font = new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans-Regular.ttf")), FontSize);
        private readonly SKImage[] images = Enumerable.Range(0, Kinds)
            .Select(i => source.Draw($"stone{i}", BenchPictures.Side, BenchPictures.Side)).ToArray();
        private readonly string[] texts = Enumerable.Range(0, Texts).Select(TextOf).ToArray();

        public void Draw(SKCanvas canvas)
        {
            canvas.Clear(SKColors.Black);
            paint.IsAntialias = false;
            for (int i = 0; i < Pictures; i++)
            {
                var place = PlaceOf(i, Pictures);
                canvas.DrawImage(images[i % Kinds], SKRect.Create(place.X, place.Y, Size, Size), new SKSamplingOptions(SKFilterMode.Linear), paint);
            }

            paint.IsAntialias = true;
            for (int i = 0; i < Texts; i++)
            {
                var place = PlaceOf(i, Texts);
                canvas.DrawText(texts[i], place.X, place.Y + FontSize, SKTextAlign.Left, font, paint);
            }
        }

        public void Dispose()
        {
            paint.Dispose();
            font.Dispose();
            foreach (var image in images)
                image.Dispose();
        }
    }
}
