using System.Numerics;

namespace Game.Tests.WildPlay.Choices;

/// <summary>Carries cards and equipment in, out and onto each other, turns pages, looks at profiles in between, and confirms.</summary>
internal sealed class Chooser(GameHost game, Random luck, WildPlayer player)
{
    private const float PageDrag = 300;

    public void Move()
    {
        switch (luck.Next(20))
        {
            case < 14 when World.FindComponent<ConfirmDialogView>() != null:
                player.Agree();
                break;
            case < 5:
                Carry<UICardPageItem>(TrayCheck.IsOnOffer);
                break;
            case < 9:
                Carry<StorageItem>(slot => slot.data != null);
                break;
            case < 11 when Any<UICardPageItem>() is { } tile:
                player.Note("turn the page");
                game.Drag(tile, new Vector2(0, luck.Next(2) == 0 ? PageDrag : -PageDrag));
                break;
            case < 14 when Any<UICardPageItem>(TrayCheck.IsOnOffer) is { } tile:
                player.Note($"tap {Describe(tile)}");
                game.Tap(tile);
                break;
            case 14 when Any<ToolBarTemplate>(tool => tool.data?.tag == "card_lock") is { } tool:
                player.Note("lock the card");
                game.Tap(tool.button);
                break;
            case < 18 when Any<PictureButton>(IsOfScreen) is { } button:
                player.Note($"press {Describe(button)}");
                game.Tap(button);
                break;
            default:
                player.Move();
                break;
        }

        // Now and then quicker than the screens change.
        if (luck.Next(4) > 0)
            game.Step(0.3f);
    }

    private static bool IsOfScreen(PictureButton button) =>
        button.GetInParents<ToolBarPanelView>() == null && button.GetInParents<TopStatusBar>() == null;

    private static string Describe(Component thing) => thing switch
    {
        UICardPageItem tile => $"card {tile.GetInnerData()?.gid}",
        StorageItem { storage: { } table } slot => $"slot {table.slotList.IndexOf(slot)} of {table.Object.Name} with {slot.data?.gid}",
        _ => thing.Object.Path,
    };

    private void Carry<T>(Func<T, bool> fits) where T : Component
    {
        if (Any(fits) is not { } thing)
            return;
        Component? target = luck.Next(3) switch
        {
            0 => Any<UICardPageItem>(),
            1 => World.Root.GetAll<DropArea>().FirstOrDefault()?.area,
            _ => Any<StorageItem>(),
        };
        var to = target?.Get<TouchBox>()?.ScreenBox.Center ?? new Vector2(luck.Next(Screen.Width), luck.Next(Screen.Height));
        player.Note($"carry {Describe(thing)} to {(target == null ? to : Describe(target))}");
        game.Carry(thing, to);
    }

    private T? Any<T>(Func<T, bool>? fits = null) where T : Component
    {
        T[] all = [.. World.Root.GetAll<T>()];
        luck.Shuffle(all);
        return Array.Find(all, one => fits?.Invoke(one) != false && game.CanTouch(one.Object));
    }
}
