using Game.Tests.App;
using LocalServer.World;

namespace Game.Tests.Home.SideBar;

public sealed class MenuTests : MainSceneTest
{
    /// <summary>Every menu can be read, and its icons, their grey twins and its captions exist.</summary>
    [Fact]
    public void AllMenusAreWhole()
    {
        var menus = ProxyManager.GetProxy<MenuProxy>()!;
        TextBook[] languages = [.. TextBook.Languages.Select(language => new TextBook(language))];
        var names = Resources.List("Menu");
        Assert.True(names.Count > 90);

        var missing = new List<string>();
        foreach (string name in names)
        {
            var menu = menus.GetVOFromFile(Path.GetFileName(name));
            foreach (var item in menu?.menu ?? throw new InvalidDataException(name))
            {
                if (!Pictures.Sprites.Has(item.iconSprite!) || string.IsNullOrEmpty(item.moduleName) || string.IsNullOrEmpty(item.tag))
                    missing.Add($"{name}: {item.tag} {item.iconSprite} {item.moduleName}");
                missing.AddRange(languages.Where(book => book.Find(item.context!) == null).Select(book => $"{book.Language}: {item.context}"));
            }
        }

        Assert.Empty(missing);
    }

    [Fact]
    public void AMissingMenuIsAnEmptyOneThatCallersMayFill()
    {
        ExpectedErrors = ["There is no menu Menu/nowhere"];
        var menus = ProxyManager.GetProxy<MenuProxy>()!;
        var menu = menus.GetMenu("nowhere");
        Assert.Null(menu.menu);
        Assert.True(menu.hasBuyMore);
        Assert.Same(menu, menus.GetMenu("nowhere"));
    }
}
