using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// Burns a picture away along a noise while "_Factor" (or "_Amount") goes from 0 to 1. The glowing rim is
/// "_InnerFactor" wide; "_InnerDissloveColor" and "_OutDissloveColor" colour it from the hole outwards.
/// </summary>
internal sealed class Dissolve : Effect
{
    private const string Program = """
        uniform shader picture;
        uniform shader noise;
        uniform float progress;
        uniform float rim;
        uniform half4 innerColor;
        uniform half4 outerColor;

        half4 main(float2 point) {
            half4 color = picture.eval(point);
            // From wholly there at 0 to wholly gone at 1, rim included.
            float left = noise.eval(point).r * (1.0 - 2.0 * rim) + 2.0 * rim - progress * (1.0 + 2.0 * rim) + 0.001;
            if (left <= 0.0) return half4(0.0);
            half4 burnt = mix(innerColor, outerColor, half(saturate(left / rim))) * color.a;
            return mix(burnt, color, half(saturate(left / rim - 1.0)));
        }
        """;

    private readonly SKPaint paint = new();
    private readonly Lazy<SKRuntimeShaderBuilder> builder = new(() => SKRuntimeEffect.BuildShader(Program));
    private readonly Lazy<SKImage> ownNoise = new(MakeNoise);

    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        if (material.MainTexture?.Natural is not { } picture)
            return;
        float progress = Math.Clamp(MathF.Max(material.GetFloat("_Factor"), material.GetFloat("_Amount")), 0f, 1f);
        if (progress >= 1f)
            return;
        SKRect box = painter.Enter(shape);
        if (!box.IsEmpty)
        {
            using SKShader pictureShader = Fit(picture, box);
            using SKShader noiseShader = Fit(material.GetTexture("_Noise")?.Natural ?? ownNoise.Value, box);
            SKRuntimeShaderBuilder burning = builder.Value;
            burning.Children["picture"] = pictureShader;
            burning.Children["noise"] = noiseShader;
            burning.Uniforms["progress"] = progress;
            burning.Uniforms["rim"] = Math.Clamp(material.GetFloat("_InnerFactor"), 0.05f, 0.4f);
            burning.Uniforms["innerColor"] = Parts(material.GetColor("_InnerDissloveColor"));
            burning.Uniforms["outerColor"] = Parts(material.GetColor("_OutDissloveColor"));
            using SKShader shader = burning.Build();
            paint.Shader = shader;
            paint.ColorF = new SKColorF(1, 1, 1, tint.A);
            paint.ColorFilter = Tints.Find(Tints.Pack(tint), isGray: false);
            painter.Canvas.DrawRect(box, paint);
            paint.Shader = null;
        }

        painter.Leave();
    }

    private static SKShader Fit(SKImage image, SKRect box) => image.ToShader(
        SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
        SKMatrix.CreateScaleTranslation(box.Width / image.Width, box.Height / image.Height, box.Left, box.Top));

    private static float[] Parts(Color color) => [color.R, color.G, color.B, color.A];

    private static SKImage MakeNoise()
    {
        const int side = 256;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(side, side, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        using SKShader noise = SKShader.CreatePerlinNoiseFractalNoise(0.03f, 0.03f, 3, 7f);
        // The noise keeps to the middle; spread it, so that the burning goes evenly.
        using var spread = SKColorFilter.CreateColorMatrix(
        [
            2.6f, 0, 0, 0, -0.8f,
            2.6f, 0, 0, 0, -0.8f,
            2.6f, 0, 0, 0, -0.8f,
            0, 0, 0, 0, 1,
        ]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = spread };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
