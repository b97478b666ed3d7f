using System.Numerics;
using Game.Tests.Ui;

namespace Game.Tests.Cards;

/// <summary>A small card grid whose cards are known by their gid.</summary>
public abstract class GridTest : UiTest
{
    protected const int Columns = 4;
    protected const int TilesOnPage = 3 * Columns;

    protected GridTest()
    {
        GDSProxy.Instance.gdsVO = new GDSVO
        {
            card = new Dictionary<string, GDS_CardVO>
            {
                ["1"] = new() { Star = 3, Clan = 1, Gender = 1 },
                ["2"] = new() { Star = 5, Clan = 1, Gender = 2 },
                ["3"] = new() { Star = 5, Clan = 2, Gender = 2 },
            },
        };
        Grid = ShowGrid();
    }

    protected UICardPage Grid { get; private set; }

    /// <summary>The gids that the tiles of the page on show have, "-" for empty places.</summary>
    protected string Shown => string.Join(' ', Tiles.Select(tile => tile.GetInnerData() is { } card ? Utils.IntToString(card.gid) : "-"));

    protected IEnumerable<UICardPageItem> Tiles => Grid.dragPage.Object.Children
        .MinBy(page => MathF.Abs(page.LocalPosition.Y + Grid.dragPage.LocalPosition.Y))!.GetAll<UICardPageItem>();

    protected static UICardPage ShowGrid() => Show<UICardPage>("""
        <UICardPage row="3" column="4" itemPadding="4 4" canDragY="true">
          <ZfUICursor/>
          <Panel size="536 591" clip="Hard"><UIDraggablePages field="dragPage" scale="0 1 1"/></Panel>
          <part view="Views/CardGridTile" field="itemPrefab" template="true"/>
          <part view="Views/SortSelector" field="sortSelector" template="true"/>
        </UICardPage>
        """);

    /// <summary>Cards of the families 1, 2, 3, 1 ... with the gids 1, 2, 3, 4 ...; their stars fall with their gids.</summary>
    protected static List<DeckItemVO> Cards(int count) =>
        [.. Enumerable.Range(1, count).Select(gid => new DeckItemVO { gid = gid, id = gid, baseId = (gid - 1) % 3 + 1, star = 1000 - gid })];

    protected void Fill(int count, UICardPage.ResetRareType reset = UICardPage.ResetRareType.DontReset)
    {
        Grid.SetPageContents(Cards(count), 0, reset);
        Frames(20);
    }

    protected UICardPageItem Tile(int gid) => Tiles.Single(tile => tile.GetInnerData()?.gid == gid);

    protected static Vector2 PlaceOf(Component thing) => Pointer.Camera!.ToScreen(thing.Position);

    protected void Touch(Vector2 place, bool isDown)
    {
        Pointer.Feed(place, isDown);
        Host.Step();
    }

    /// <summary>Presses a thing and moves the finger by these steps, one a frame.</summary>
    protected void Press(Component thing, params Vector2[] steps)
    {
        var place = PlaceOf(thing);
        Touch(place, true);
        foreach (var step in steps)
            Touch(place += step, true);
    }

    protected void Release() => Touch(Pointer.Position, false);
}
