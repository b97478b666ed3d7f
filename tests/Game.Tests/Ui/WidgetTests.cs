using System.Numerics;

namespace Game.Tests.Ui;

public sealed class WidgetTests : UiTest
{
    [Fact]
    public void AHiddenPictureLoadsWhenItAppearsAndIsFreedWhenItDisappears()
    {
        var picture = Show<EXT_Texture>("<group><EXT_Texture autoRelease='true' size='50' active='false'/></group>");
        picture.setTexturePath("Cards/126_126/3", autoSize: true);
        Assert.Null(picture.Texture);

        picture.SetActive(true);
        Assert.Equal("Cards/126_126/3", picture.Texture?.Name);
        Assert.Equal(50, picture.LocalScale.X);

        picture.SetActive(false);
        Assert.Null(picture.Texture);
    }

    [Fact]
    public void APictureTakesTheSizeOfItsTextureIfAskedAndGoesWithoutOne()
    {
        var picture = Show<EXT_Texture>("<EXT_Texture size='50'/>");
        picture.creatNewMaterial();
        picture.setTexturePath("Cards/126_126/3", autoSize: true);
        Assert.Equal(new Vector3(126, 126, 1), picture.LocalScale);

        picture.setTexturePath(null);
        Assert.Null(picture.Texture);
        Assert.Null(picture.Material);
    }

    [Fact]
    public void TheArrowOfAListTurnsWhateverClosesIt()
    {
        Host.Show("Gallery/Buttons");
        Host.Step();
        var arrow = Host.Get<TweenRotation>("arrow");

        Host.Tap("arrow");
        Host.Step(0.3f);
        Assert.Equal(180, arrow.LocalAngles.Z);

        Host.Tap("High");
        Host.Step(0.3f);
        Assert.Equal(0, arrow.LocalAngles.Z);
        Assert.Contains("High", Host.Texts);
    }

    [Fact]
    public void ACoveredButtonTakesNoTouches()
    {
        Host.Show("Gallery/Buttons");
        Host.Step(0.2f);
        var mask = World.FindComponent<ButtonMask>()!;

        Assert.True(mask.go_mask!.Shown);
        Assert.Throws<InvalidOperationException>(() => Host.Tap("Collect"));
        mask.EnableButton(true);
        Host.Tap("Collect");
        Assert.False(mask.go_mask.Shown);
    }

    [Fact]
    public void ThePointerCarriesOneMarkAndTellsOfIt()
    {
        var cursor = Show<ZfUICursor>("<ZfUICursor/>");
        var first = new ViewObject("First");
        var second = new ViewObject("Second") { LocalScale = new Vector3(2, 3, 4) };
        var told = new List<string>();
        ZfUICursor.CursorSetHandler = mark => told.Add($"+{mark?.Name}");
        ZfUICursor.CursorClearHandler = mark => told.Add($"-{mark.Name}");
        FTEMediator.bIsInFTEScreen = true;

        ZfUICursor.SetCursor(first);
        ZfUICursor.SetCursor(second);
        Pointer.Feed(new Vector2(900, 100), false);
        Host.Step();

        Assert.Equal([second], cursor.Object.Children);
        Assert.Equal((new Vector3(0, 0, -370), new Vector3(2, 3, 1)), (second.LocalPosition, second.LocalScale));
        Assert.True(CardBrowser.bCouldNotBeShown);
        var place = Pointer.Camera!.ToScreen(second.Position);
        Assert.Equal((900, 100), (MathF.Round(place.X), MathF.Round(place.Y)));

        ZfUICursor.SetCursor(null);
        Assert.Equal(["+First", "-First", "+Second", "-Second", "+"], told);
    }

    [Fact]
    public void MarkedFieldsFindTheirChildren()
    {
        var panel = new ViewObject("Panel");
        var button = new ViewObject("btnOk", panel).Add<PictureButton>();
        var root = new ViewObject("Root");
        panel.SetParent(root);
        var view = root.Add<PathView>();

        PathAttribute.Init(view, "Panel/");

        Assert.Equal((button, button.Object, null), (view.m_btnOk, view.ok, view.m_missing));
    }

    public sealed class PathView : Component
    {
        [Path(true, "")] public PictureButton? m_btnOk;
        [Path("btnOk", false)] public ViewObject? ok;
        [Path(false, "")] public ViewObject? m_missing;
    }
}
