using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public sealed class DisplayTests : DrawingTest
{
    [Fact]
    public void SmallerZThenDepthThenTreeDecidesWhatIsInFront()
    {
        var first = ShowSprite("red", 0, 0, 40, 40);
        var second = ShowSprite("green", 0, 0, 40, 40);
        var third = ShowSprite("blue", 0, 0, 40, 40);
        Assert.Equal(Blue, DrawnAt(20, 20));
        second.Depth = 1;
        Assert.Equal(Green, DrawnAt(20, 20));
        first.LocalPosition += new Vector3(0, 0, -1);
        Assert.Equal(Red, DrawnAt(20, 20));
        first.SetActive(false);
        second.Depth = 0;
        third.Object.Index = 0;
        Assert.Equal(Green, DrawnAt(20, 20));
    }

    [Fact]
    public void PanelsClipAndFadeAllBelowThem()
    {
        var outer = NewPanel(Corner, new Vector4(50, -50, 100, 100));
        var inner = NewPanel(outer.Object, new Vector4(100, -50, 100, 40));
        ShowSprite("red", 0, 0, 200, 200, inner.Object);
        Draw();
        // Only where both windows are open: x 50 to 100, y 30 to 70.
        Assert.Equal([Black, Red, Red, Black, Black, Black], [At(49, 50), At(50, 50), At(99, 69), At(100, 50), At(75, 29), At(75, 70)]);

        outer.Alpha = 0.5f;
        inner.Alpha = 0.5f;
        Draw();
        Assert.InRange(At(75, 50).Red, 62, 66);
        outer.On = false;
        Draw();
        Assert.InRange(At(149, 50).Red, 126, 129);
    }

    [Fact]
    public void SoftPanelsFadeTowardsTheirEdges()
    {
        ShowSprite("green", 0, 0, 200, 200);
        var panel = NewPanel(Corner, new Vector4(100, -100, 100, 100));
        panel.Clip = ClipKind.Soft;
        ShowSprite("red", 0, 0, 200, 200, panel.Object);
        Draw();
        Assert.Equal([Green, Red, Green], [At(49, 100), At(100, 100), At(150, 100)]);
        foreach (var edge in new[] { At(55, 100), At(144, 100), At(100, 55), At(100, 144) })
            Assert.InRange(edge.Red, 110, 160);
        Assert.InRange(At(55, 55).Red, 50, 90);

        panel.FadeWidth = 40;
        Draw();
        Assert.InRange(At(70, 100).Red, 110, 145);
        Assert.Equal([Red, Red], [At(91, 100), At(100, 61)]);
    }

    [Fact]
    public void ARowFadesOnlyWhereItGoesOn()
    {
        var row = new ViewObject("Row", Corner).Add<ScrollPanel>();
        (row.scale, row.Clip, row.FadeWidth, row.ClipRange) = (Vector3.UnitX, ClipKind.Soft, 40, new Vector4(100, -100, 100, 100));
        ShowSprite("red", 50, 50, 200, 100, row.Object);
        Draw();
        Assert.Equal([Red, Red, Red], [At(50, 100), At(100, 50), At(109, 149)]);
        Assert.InRange(At(130, 100).Red, 110, 145);

        row.MoveRelative(new Vector3(-100, 0, 0));
        Draw();
        Assert.InRange(At(70, 100).Red, 110, 145);
        Assert.Equal(Red, At(149, 100));
    }

    [Fact]
    public void OfLargePicturesAllThatIsOnThemIsDrawn()
    {
        using var layer = SKSurface.Create(new SKImageInfo(600, 600, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        layer.Canvas.DrawRect(SKRect.Create(100, 200, 50, 60), new SKPaint { Color = SKColors.White });
        layer.Canvas.DrawRect(SKRect.Create(400, 220, 30, 80), new SKPaint { Color = SKColors.White });
        var picture = Show<Picture>(10, 20, 600, 600);
        picture.Texture = Texture.FromImage("layer", layer.Snapshot());
        picture.Color = new Color(1, 0, 0);
        // A copy in this colour comes with the second drawing.
        Draw();
        Draw();
        Assert.Equal([Red, Red, Red, Red], [At(110, 220), At(159, 279), At(410, 240), At(439, 319)]);
        Assert.Equal([Black, Black, Black], [At(109, 220), At(159, 280), At(440, 319)]);
    }

    [Fact]
    public void AWindowWaitsWhileOtherThreadsMakeItsPictures()
    {
        Source.Brush.Reset();
        ShowSprite("red", 0, 0, 40, 40);
        ShowSprite("frame", 50, 0, 90, 60).Kind = SpriteKind.Sliced;
        ShowSprite("tile", 150, 0, 90, 60).Kind = SpriteKind.Tiled;
        ShowSprite("shadow", 250, 0, 40, 40).Color = Color.White.WithAlpha(0.5f);
        Show<Picture>(300, 0, 40, 40).Path = "blue";
        Assert.False(Prepare());
        Assert.Equal(0, Source.Drawn);

        Source.Brush.Set();
        // On a busy machine the window loses its patience before all are there.
        Assert.True(SpinWait.SpinUntil(() => Prepare() && Source.Drawn == 5, TimeSpan.FromMinutes(1)));
        Draw();
        Assert.Equal([Red, Blue, Blue], [At(20, 20), At(95, 30), At(320, 20)]);
        // Each was made as the drawing needs it.
        Assert.Equal(5, Source.Drawn);
    }

    [Fact]
    public void OtherThreadsAlsoMakeWhatAContainerEnlarges()
    {
        var board = new ViewObject("Board", Corner) { LocalScale = new Vector3(1.5f) };
        ShowSprite("red", 0, 0, 40, 40, board);
        ShowSprite("tile", 50, 0, 90, 60, board).Kind = SpriteKind.Tiled;
        // Only the second drawing knows that the container isn't just moving in.
        foreach (int drawn in new[] { 2, 4 })
        {
            Assert.True(SpinWait.SpinUntil(() => Prepare() && Source.Drawn == drawn, TimeSpan.FromMinutes(1)));
            Draw();
            Assert.Equal(drawn, Source.Drawn);
        }
    }

    [Fact]
    public void AWindowGoesOnWhileAllThreadsAreBusyWithItsPictures()
    {
        ThreadPool.GetMaxThreads(out int most, out int ports);
        // Or another one would come to help after half a second.
        Assert.True(ThreadPool.SetMaxThreads(Environment.ProcessorCount, ports));
        Source.Brush.Reset();
        for (int side = 10; side < 10 + 4 * Environment.ProcessorCount; side++)
            ShowSprite("red", 0, 0, side, side);

        bool isReady = Prepare();

        Source.Brush.Set();
        ThreadPool.SetMaxThreads(most, ports);
        Assert.False(isReady);
        Assert.True(SpinWait.SpinUntil(Prepare, TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void ZoomingThatEndsSlowlyIsDrawnFromOneCopy()
    {
        var container = new ViewObject("Map", Corner);
        ShowSprite("red", 0, 0, 800, 600, container);
        foreach (float scale in new[] { 1.2f, 1.004f, 1.0035f, 1.0018f, 1.0016f, 1.0006f, 1.0005f, 1 })
        {
            container.LocalScale = new Vector3(scale, scale, 1);
            Draw();
        }

        Assert.Equal((1, Red), (Source.Drawn, At(400, 300)));
        container.LocalScale = new Vector3(1.1f, 1.1f, 1);
        Draw();
        Draw();
        Assert.Equal(2, Source.Drawn);
    }

    [Fact]
    public void ACaptureHasOneLayerAndNeedsNoCameraAnyMore()
    {
        int battle = Layers.Find("Battle");
        ShowSprite("red", 0, 0, 40, 40).Object.Layer = battle;
        ShowSprite("blue", 0, 0, 40, 40);
        var camera = new ViewObject("Battle camera", Ui).Add<Camera>();
        camera.LayerMask = 1 << battle;
        camera.Position += new Vector3(-20f * 2 / Screen.Height, 0, 0);
        Texture? captured = null;
        Display.Capture(camera, texture => captured = texture);
        camera.SetActive(false);
        Assert.Null(captured);
        Frames();
        Assert.Equal((Screen.Width, Screen.Height), (captured!.Width, captured.Height));

        var picture = Show<Picture>(0, 100, Screen.Width, Screen.Height);
        picture.Texture = captured;
        Draw();
        Assert.Equal([Blue, Black, Red, Red, Black], [At(20, 20), At(10, 120), At(25, 120), At(55, 120), At(65, 120)]);
    }

    [Fact]
    public void OnlyWhatChangedNeedsDrawing()
    {
        var sprite = ShowSprite("red", 0, 0, 40, 40);
        Draw();
        Frames();
        Assert.False(Display.NeedsDrawing);
        sprite.SpriteName = "red";
        Assert.False(Display.NeedsDrawing);
        sprite.SpriteName = "blue";
        Assert.True(Display.NeedsDrawing);
        Draw();

        // A picture that was growing is drawn once more when it rests, at its full quality.
        sprite.LocalScale = new Vector3(80, 80, 1);
        Draw();
        Assert.True(Display.NeedsDrawing);
        Draw();
        Assert.False(Display.NeedsDrawing);
    }

    [Fact]
    public void ACameraMayChangeWhileNothingElseMoves()
    {
        var camera = Ui.Get<Camera>()!;
        var ground = new ViewObject("Ground camera", Ui).Add<Camera>();
        (ground.LayerMask, ground.Clear, ground.Background, ground.Depth) = (0, ClearKind.Color, Color.Black, -1);
        ShowSprite("red", 0, 0, 40, 40);
        Draw();
        Draw();
        Assert.False(Display.NeedsDrawing);

        ground.Background = new Color(0, 0, 1);
        Assert.True(Display.NeedsDrawing);
        Draw();
        Assert.Equal([Red, Blue], [At(20, 20), At(60, 20)]);
        camera.Depth = -2;
        Draw();
        Assert.Equal(Blue, At(20, 20));
    }

    [Fact]
    public void TheFadeCoversEverything()
    {
        ShowSprite("red", 0, 0, 40, 40);
        Display.Fade = Color.Black.WithAlpha(0.5f);
        Draw();
        Assert.InRange(At(20, 20).Red, 126, 129);
        Display.Fade = Color.Black;
        Draw();
        Assert.Equal(Black, At(20, 20));
    }

    [Fact]
    public void ANewSceneWaitsUntilItIsCompleteAndFadesIn()
    {
        using var window = NewWindow();
        var old = ShowSprite("red", 0, 0, 40, 40);
        Assert.Equal((255, 0), Shown());

        bool isComplete = false;
        Display.ChangeScene(() => isComplete);
        old.SpriteName = "blue";
        Assert.False(Display.NeedsDrawing);
        isComplete = true;
        Assert.Equal((255, 0), Shown());
        Frames(3);
        Assert.InRange(Shown().Blue, 100, 155);
        Frames(4);
        Assert.Equal((0, 255), Shown());
        Assert.False(Display.NeedsDrawing);

        // The player doesn't wait for ever.
        Display.ChangeScene(() => false);
        Frames(25);
        Assert.True(Display.NeedsDrawing);

        (int Red, int Blue) Shown()
        {
            DrawOn(window);
            var pixel = window.PeekPixels().GetPixelColor(20, 20);
            return (pixel.Red, pixel.Blue);
        }
    }

    [Fact]
    public void TouchesMeantForAnOldSceneReachNothing()
    {
        using var window = NewWindow();
        var taps = new List<string>();
        var old = Button("old");
        DrawOn(window);

        bool isComplete = false;
        Display.ChangeScene(() => isComplete);
        old.SetActive(false);
        Button("new");
        Tap();
        Assert.Equal(["new"], taps);

        // The same before a player's eyes.
        taps.Clear();
        Display.HasWindow = true;
        Tap();
        Keys.Press(Key.Escape);
        Frames();
        Assert.False(Keys.IsBackPressed);
        isComplete = true;
        DrawOn(window);
        Tap();
        Assert.Empty(taps);

        Frames(14);
        DrawOn(window);
        Tap();
        Assert.Equal(["new"], taps);

        Sprite Button(string name)
        {
            var sprite = ShowSprite("red", 0, 0, 40, 40);
            sprite.Object.Add<TouchBox>();
            TouchEvents.Of(sprite).Click = _ => taps.Add(name);
            return sprite;
        }

        static void Tap()
        {
            Pointer.Feed(new Vector2(20, Screen.Height - 20), true);
            Pointer.Feed(new Vector2(20, Screen.Height - 20), false);
            Frames();
        }
    }

    private static SKSurface NewWindow() =>
        SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    private static void DrawOn(SKSurface window)
    {
        SpinWait.SpinUntil(() => Display.Prepare(window.Canvas, Screen.Width, Screen.Height));
        Display.Draw(window.Canvas, Screen.Width, Screen.Height);
    }

    private static Panel NewPanel(ViewObject parent, Vector4 clip)
    {
        var panel = new ViewObject("Panel", parent).Add<Panel>();
        panel.Clip = ClipKind.Hard;
        panel.ClipRange = clip;
        return panel;
    }

    private SKColor DrawnAt(int x, int y)
    {
        Draw();
        return At(x, y);
    }
}
