using System.Numerics;

namespace Engine.Tests.Views;

public sealed class ViewReaderTests : ViewTest
{
    [Fact]
    public void ElementsFillFieldsOfTheNearestComponentAbove()
    {
        var view = Show("""
            <StallView speed="1.5" corner="bottomRight" prices="10, 20">
              <group name="Frame">
                <Sprite field="closeButton" size="40"/>
                <Sprite field="stars" repeat="3" name="star{n}"/>
                <group field="pages"/>
                <group field="pages" active="false"/>
                <ShopRow template="true" field="rowTemplate"><Label field="title" text="A row"/></ShopRow>
              </group>
              <Panel id="main" size="300 200" clip="hard"/>
              <with.ShopRow scale="2"/>
            </StallView>
            """);
        var shop = view.Get<StallView>()!;

        Assert.Equal(("Test", 1.5f, Pivot.BottomRight), (view.Name, shop.speed, shop.corner));
        Assert.Equal([10, 20], shop.prices);
        Assert.Equal("closeButton", shop.closeButton.Object.Name);
        Assert.Equal(["star1", "star2", "star3"], shop.stars.Select(star => star.Object.Name));
        Assert.Equal([true, false], shop.pages.Select(page => page.Active));
        Assert.Equal(2, view.Get<ShopRow>()!.scale);

        // A template doesn't live, but its copies have all that stands in it.
        Assert.False(shop.rowTemplate!.Object.IsLive);
        var row = shop.rowTemplate.Copy(view);
        Assert.NotSame(shop.rowTemplate.title, row.title);
        Assert.Equal("A row", row.title!.Text);
    }

    [Fact]
    public void FurtherComponentsFillFieldsToo()
    {
        var view = Show("""
            <StallView>
              <Sprite field="closeButton"/>
              <group><with.ShopRow field="rowTemplate" scale="2"/></group>
              <with.ShopRow field="giftTemplate" scale="3"/>
            </StallView>
            """);
        var shop = view.Get<StallView>()!;

        Assert.Equal((2, 3), (shop.rowTemplate!.scale, shop.giftTemplate!.scale));
    }

    [Fact]
    public void AttributesNameOtherElementsAndFiles()
    {
        Write("Shop/Gift.xml", """<ShopRow scale="3"/>""");
        var view = Show("""
            <StallView content="list" giftTemplate="view:shop/GIFT">
              <Sprite field="closeButton"/>
              <group><Panel id="list"/></group>
            </StallView>
            """);
        var shop = view.Get<StallView>()!;

        Assert.Equal("list", shop.content!.Object.Name);
        Assert.Same(Resources.Template<ShopRow>("Shop/Gift"), shop.giftTemplate);
    }

    [Fact]
    public void ClicksCallMethodsOfTheViewAbove()
    {
        var view = Show("""
            <StallView>
              <Sprite field="closeButton" click="Close" size="40"/>
              <group name="tab" click="Open(2)" size="200 60"/>
            </StallView>
            """);
        var shop = view.Get<StallView>()!;

        shop.closeButton.Object.Send("OnClick");
        view.Find("tab")!.Send("OnClick");

        Assert.Equal((1, 2), (shop.Closed, shop.Opened));
        Assert.Equal(new Vector3(200, 60, 0), view.Find("tab")!.Get<TouchBox>()!.Size);
        Assert.True(shop.closeButton.Get<TouchBox>()!.FitsWidgets);
    }

    [Fact]
    public void LooksTakeParametersAndInheritFromEachOther()
    {
        Write("Test.looks.xml", """
            <looks>
              <colors silver="#C0C0C0"/>
              <plate is="group" size="200 60" tone="gold" text="">
                <Sprite id="ground" spriteName="plate_{tone}" size="100%"/>
                <Label if="{text}" text="{text}" size="24" color="silver"/>
                <group name="Inner"><children/></group>
              </plate>
              <redPlate is="plate" tone="red" size="300 60"/>
            </looks>
            """);
        var view = Show("""
            <group>
              <plate/>
              <redPlate text="Hello {0}" ground.color="#FF0000"><group name="Mine"/></redPlate>
            </group>
            """);
        ViewObject plain = view.Children[0], red = view.Children[1];

        Assert.Equal("plate_gold", plain.Children[0].Get<Sprite>()!.SpriteName);
        Assert.Equal(2, plain.Children.Count);
        Assert.Equal("plate_red", red.Children[0].Get<Sprite>()!.SpriteName);
        Assert.Equal(new Vector3(300, 60, 1), red.Children[0].LocalScale);
        Assert.Equal(Color.Parse("#FF0000"), red.Children[0].Get<Sprite>()!.Color);
        Assert.Equal("Hello {0}", red.Children[1].Get<Label>()!.Text);
        Assert.Equal(Color.Parse("#C0C0C0"), red.Children[1].Get<Label>()!.Color);
        Assert.NotNull(red.Find("Inner/Mine"));
    }

    [Fact]
    public void PartsAreViewFilesWithFieldsOfTheirOwn()
    {
        Write("Shop/Row.xml", """
            <ShopRow scale="1" caption="Nothing">
              <Label id="label" field="title" text="{caption}"/>
              <Sprite id="buy"/>
            </ShopRow>
            """);
        var view = Show("""
            <StallView>
              <part view="shop/row" field="rowTemplate" template="true" caption="Sword" scale="2"/>
              <part view="Shop/Row" label.text="Shield" buy.field="closeButton" buy.click="Close" at="0 -80"/>
            </StallView>
            """);
        var shop = view.Get<StallView>()!;
        var row = shop.rowTemplate!;

        Assert.Equal(("Sword", 2f), (row.title!.Text, row.scale));
        Assert.Equal("Shield", view.Children[0].Get<ShopRow>()!.title!.Text);
        Assert.Equal(-80, view.Children[0].LocalPosition.Y);

        // The part's inside is the user's when the user says so.
        shop.closeButton.Object.Send("OnClick");
        Assert.Equal(1, shop.Closed);
    }

    [Theory]
    [InlineData(960)]
    [InlineData(1280)]
    [InlineData(1560)]
    public void AnchorsHoldEdgesAtEveryWidth(int width)
    {
        Write("Edges.xml", """
            <group>
              <Sprite name="ground" size="100% 100%-20" anchor="top"/>
              <group name="corner" anchor="bottomRight" at="-10 10" size="200 100">
                <Sprite name="left" anchor="left" size="20"/>
              </group>
              <group name="middle" anchor="center" flow="right 10">
                <Sprite size="100 40"/><Sprite size="50 40"/><Sprite size="50 40" at="0 -300"/>
              </group>
            </group>
            """);
        Screen.SetShape(width, 720);
        var view = Resources.Template("Edges")!.CopyInPlace(World.Root);

        Box2 Box(string path) => Bounds.Of(view.Find(path)!, view);
        Assert.Equal(new Box2(0, -700, width, 0), Box("ground"));
        Assert.Equal(new Vector3(width - 110, -660, 0), view.Find("corner")!.LocalPosition);
        Assert.Equal(new Box2(width - 210, -670, width - 190, -650), Box("corner/left"));
        var middle = view.Find("middle")!;
        Assert.Equal(new Vector3(width / 2, -360, 0), middle.LocalPosition);
        Assert.Equal([-30, 55, 0], middle.Children.Select(child => child.LocalPosition.X));
    }

    [Fact]
    public void TextKeysAreLookedUpWhenFirstShownUnlessCodeWasFaster()
    {
        Engine.Views.Views.TextSource = key => key == "shop.title" ? "Shop" : null;
        try
        {
            var view = Show("""
                <group active="false">
                  <Label text="@shop.title"/><Label text="@shop.title"/><Label text="@shop.none"/>
                </group>
                """);
            view.Children[1].Get<Label>()!.Text = "Set";
            view.Active = true;

            Assert.Equal(["Shop", "Set", "shop.none"], view.Children.Select(child => child.Get<Label>()!.Text));
        }
        finally
        {
            Engine.Views.Views.TextSource = _ => null;
        }
    }

    [Fact]
    public void WhatIsWrongIsLoggedAndTheRestWorks()
    {
        Write("Broken.xml", """
            <StallView spede="1">
              <Sprite field="closeButton"/>
            </StallView>
            """);

        Assert.NotNull(Resources.Template<StallView>("Broken")!.closeButton);
        Assert.Equal("Broken.xml(1): StallView has no spede. Did you mean speed?", Assert.Single(Errors));
        Errors.Clear();
    }
}
