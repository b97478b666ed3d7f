using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Tests.Views;

public sealed class SceneTests : ViewTest
{
    [Fact]
    public void ASceneLoadedAloneEndsTheOthersButNotWhatIsKept()
    {
        Write("First.xml", """<group><group name="Music"/><group name="Logo"/></group>""");
        Write("Second.xml", """<StallView giftTemplate="view:Gift"><Sprite field="closeButton"/></StallView>""");
        Write("Gift.xml", "<ShopRow/>");
        var first = Scenes.LoadNow("First")!;
        var music = first.Find("Music")!;
        Scenes.Keep(music);

        var loading = Scenes.Load("second");
        Assert.Equal((false, 0f), (loading.IsDone, loading.Progress));
        Frames(2);

        Assert.True(loading.IsDone);
        Assert.NotNull(loading.Scene!.Get<StallView>()!.giftTemplate);
        Assert.False(first.IsAlive());
        Assert.True(music.IsAlive() && music.Shown);

        var third = Scenes.LoadNow("First", additive: true)!;
        Assert.True(loading.Scene.IsAlive() && third.Shown);
    }

    [Fact]
    public void AnEndedSceneLeavesNothingInMemoryBehindAForgottenView()
    {
        Write("First.xml", """<group><group name="Held"/><group name="Other"/></group>""");
        var (held, other) = PlayFirstScene();

        Scenes.LoadNow("First");
        Frames(1);
        GC.Collect();

        Assert.False(held.IsAlive() || other.IsAlive);
    }

    [Fact]
    public void ADownloadedSceneShowsThePicturesOfItsBundle()
    {
        using var image = SkiaSharp.SKImage.Create(new SkiaSharp.SKImageInfo(3, 2));
        var bundle = Bundle.Open(new BundleWriter()
            .Add("castle", AssetKind.View, """<group><Picture texture="Tower"/></group>"""u8.ToArray())
            .Add("tower", AssetKind.Picture, image.Encode().ToArray())
            .ToBytes());
        Write("First.xml", "<group/>");
        var first = Scenes.LoadNow("First")!;

        var scene = Scenes.Add(bundle.Template("castle")!);

        Assert.True(first.Shown && scene.Shown);
        Assert.Same(bundle.Texture("tower"), scene.GetInChildren<Picture>()!.Texture);
    }

    [Fact]
    public void AMissingSceneChangesNothing()
    {
        Write("First.xml", "<group/>");
        var first = Scenes.LoadNow("First")!;

        var loading = Scenes.Load("Nowhere");
        Frames(2);

        Assert.True(loading.IsDone && loading.Scene == null && first.IsAlive());
        Assert.Equal("There is no scene \"Nowhere\"", Assert.Single(Errors));
        Errors.Clear();
    }

    [Theory]
    [InlineData(1440, 1080, 960)]
    [InlineData(500, 900, 960)]
    [InlineData(1720, 720, 1560)]
    [InlineData(0, 0, 1280)]
    public void ASceneThatIsLoadedAloneTakesOnTheWindowsShapeAsFarAsViewsAreMadeForIt(int windowWidth, int windowHeight, int width)
    {
        Write("First.xml", "<group><group name=\"edge\" anchor=\"Right\"/></group>");
        Scenes.LoadNow("First");

        Screen.Follow(windowWidth, windowHeight);
        Scenes.LoadNow("First", additive: true);
        Assert.Equal(1280, Screen.Width);

        var scene = Scenes.LoadNow("First")!;
        Assert.Equal(width, Screen.Width);
        Assert.Equal(width, scene.Find("edge")!.LocalPosition.X);
    }

    [Fact]
    public void TheInterfaceReckonsInVirtualPixelsFromTheTopLeftCorner()
    {
        Screen.SetShape(960, 720);
        var scene = Show("""
            <group>
              <UiRoot camera="camera">
                <Camera id="camera"/>
                <group field="Anchor"><group name="button" at="100 -50"/></group>
                <group name="corner" anchor="BottomRight"/>
              </UiRoot>
            </group>
            """);
        var camera = scene.GetInChildren<Camera>()!;

        Assert.Equal(new Vector2(100, 670), camera.ToScreen(scene.FindDeep("button")!.Position));
        Assert.Equal(new Vector2(960, 0), camera.ToScreen(scene.FindDeep("corner")!.Position));
    }

    // On its own, or this method's variables would keep the scene.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static (ViewObject Held, WeakReference Other) PlayFirstScene()
    {
        var scene = Scenes.LoadNow("First")!;
        return (scene.Find("Held")!, new WeakReference(scene.Find("Other")));
    }
}
