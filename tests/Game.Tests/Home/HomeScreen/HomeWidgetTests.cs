using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace Game.Tests.Home.HomeScreen;

public sealed class HomeWidgetTests : ClientTest
{
    [Fact]
    public void EventsWithoutANameOfTheirOwnHaveADefault()
    {
        var table = new HomeEventConfig();
        table.SetEventMessage(["first", null, ""]);
        Assert.Equal(["first", "HomePanel_Event_1", "", "HomePanel_Event_19"], new[] { 1, 2, 3, 20 }.Select(table.GetEventMessage));
    }

    [Fact]
    public void TheWebShopNeedsAddressAndKeyAndKeepsItsLinkWhole()
    {
        Assert.False(WebShop.IsOpen);
        WebShop.Endpoint = "http://shop.example";
        WebShop.Key = "0123456789abcdef";
        Assert.False(WebShop.IsOpen);
        WebShop.Endpoint = "https://shop.example";
        Assert.True(WebShop.IsOpen);

        string link = "";
        Browser.Opener = address => (link = address.OriginalString) != "";
        WebShop.Open(new PlayerInfo { uid = "7", name = "Aranel", worldId = 2 }, "token");
        Assert.StartsWith("https://shop.example/webshop/loginIndex?data=", link);
        Assert.DoesNotContain('+', link);
        string data = link[(link.IndexOf('=') + 1)..].Replace("%2B", "+");
        using var cipher = Aes.Create();
        cipher.Key = "0123456789abcdef"u8.ToArray();
        Assert.Equal("7&2&Aranel&&token", Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(data), new byte[16])));
    }

    [Fact]
    public void APanoramaStopsAtItsEndAndSpinsOnAfterAQuickDrag()
    {
        var page = new ViewObject("Page", World.Root).Add<HomePageScroller>();
        (page.bg, page.mid, page.fg) = (Layer(), Layer(), Layer());
        (page.bg_speed, page.mid_speed, page.fg_speed) = (1, 2, 10);

        Game.Step();
        page.OnDrag(new Vector2(30, 0));
        float front = page.fg.LocalPosition.X;
        Assert.Equal(10, front, 0.01f);
        page.OnPress(false);
        Assert.True(page.enable_spin);
        Game.Step(1);
        Assert.False(page.enable_spin);
        Assert.InRange(page.fg.LocalPosition.X, front + 8, front + 10);

        front = page.fg.LocalPosition.X;
        page.OnDrag(new Vector2(3000, 0));
        Assert.Equal(front, page.fg.LocalPosition.X, 0.01f);

        ViewObject Layer() => new("Layer", page.Object);
    }
}
