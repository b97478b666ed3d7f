using System.Globalization;
using Engine.Tests.Input;

namespace Engine.Tests.Widgets;

public sealed class ControlTests : StageTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void ACheckBoxTellsOfRealChangesOnly()
    {
        var box = Check("box", 0, null);
        box.IsChecked = false;
        box.IsChecked = true;
        box.IsChecked = true;
        Tap(0, 0);
        box.SetSilently(true);
        Assert.Equal("box+ box-", Heard());

        box.SetCheckSprite = false;
        Assert.Equal(0, box.CheckMark!.Alpha);
        Assert.Equal("box-", Heard());
    }

    [Fact]
    public void BoxesOfAGroupExcludeEachOther()
    {
        var first = Check("first", 0, Root);
        var second = Check("second", 100, Root);
        var other = Check("other", 200, null);
        other.IsChecked = true;
        first.IsChecked = true;
        Heard();

        Tap(100, 0);
        Assert.Equal("first- second+", Heard());
        Tap(100, 0);
        Assert.Equal("", Heard());
        second.GroupAllowsNone = true;
        Tap(100, 0);
        Assert.Equal("second-", Heard());
        Assert.True(other.IsChecked);
    }

    [Fact]
    public void ASliderFollowsTheFingerInSteps()
    {
        var bar = new ViewObject("bar", Root);
        bar.Add<TouchBox>().Size = new(200, 20, 1);
        var slider = bar.Add<Slider>();
        slider.Foreground = Box("fill", 0, 0, 200, 20, bar).Get<Blank>();
        slider.Foreground!.Object.Get<TouchBox>()!.On = false;
        slider.Thumb = new ViewObject("thumb", bar);
        slider.Changed += value => heard.Add(value.ToString(CultureInfo.InvariantCulture));

        Press(0, 0);
        Drag(20, 0);
        Assert.Equal("0.5 0.6", Heard());
        Assert.Equal(120, slider.Foreground.LocalScale.X, 0.01f);
        Assert.Equal(-40, slider.Foreground.LocalPosition.X, 0.01f);
        Assert.Equal(20, slider.Thumb.LocalPosition.X, 0.01f);

        slider.Steps = 5;
        Drag(10, 0);
        Drag(10, 0);
        slider.Value = 1.001f;
        slider.Value = 1;
        slider.Value = float.NaN;
        Assert.Equal("0.75 1 0", Heard());
    }

    [Fact]
    public void ADisabledButtonLooksSoAndCantBeTouched()
    {
        var thing = Box("button", 0, 0, 100, 50);
        var sprite = new ViewObject("picture", thing).Add<Sprite>();
        sprite.SpriteName = "gold";
        var button = thing.Add<PictureButton>();
        button.PressedSprite = "gold_down";
        button.OnEnableChanged += on => heard.Add(on ? "on" : "off");

        Press(0, 0);
        Assert.Equal("gold_down", sprite.SpriteName);
        Drag(100, 0);
        Assert.Equal("gold", sprite.SpriteName);
        Release();

        button.isEnabled = true;
        button.isEnabled = false;
        Tap(0, 0);
        Assert.DoesNotContain("click", Heard(thing));
        Assert.True(sprite.IsGray);
        button.DisabledSprite = "stone";
        button.UpdateImage();
        Assert.Equal("stone", sprite.SpriteName);
        button.isEnabled = true;
        Assert.Equal("gold", sprite.SpriteName);
        Assert.Equal("off on", Heard());
    }

    [Fact]
    public void APopupListOpensChoosesAndClosesElsewhere()
    {
        var list = new ViewObject("list", Root).Add<PopupList>();
        list.Add<TouchBox>().Size = new(200, 40, 1);
        list.Caption = new ViewObject("caption", list.Object) { LocalScale = new(20, 20, 1) }.Add<Label>();
        list.Items = ["one", "two"];
        list.LineHeight = 40;
        list.Changed += text => heard.Add(text);

        list.Selection = "one";
        list.Selection = "one";
        Tap(0, 0);
        Assert.True(list.IsOpen);
        Tap(0, -80);
        Assert.False(list.IsOpen);
        Assert.Equal("two", list.Caption.Text);
        Assert.Equal("one two", Heard());

        Tap(0, 0);
        Tap(500, 0);
        Assert.False(list.IsOpen);

        // A button of its own closes it too, instead of opening it again.
        TouchEvents.Of(Box("arrow", 300, 0, 40, 40)).Click = _ => list.OnClick();
        Tap(300, 0);
        Assert.True(list.IsOpen);
        Tap(300, 0);
        Assert.False(list.IsOpen);

        list.LocalPosition = new(0, -300, 0);
        Tap(0, -300);
        Tap(0, -220);
        Assert.Equal("one", Heard());
    }

    private CheckBox Check(string name, float x, ViewObject? group)
    {
        var box = Box(name, x, 0, 50, 50).Add<CheckBox>();
        box.CheckMark = new ViewObject("mark", box.Object).Add<Blank>();
        box.Group = group;
        box.Changed += state => heard.Add(name + (state ? "+" : "-"));
        return box;
    }

    private string Heard()
    {
        string all = string.Join(' ', heard);
        heard.Clear();
        return all;
    }
}
