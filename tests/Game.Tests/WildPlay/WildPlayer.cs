using System.Numerics;

namespace Game.Tests.WildPlay;

/// <summary>Touches whatever it finds, drags, types and presses keys. The same seed does the same again.</summary>
internal sealed class WildPlayer(GameHost game, Random luck)
{
    private const int Choices = 8;
    private const int Remembered = 16;

    private static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Enter];
    private static readonly string[] Texts = ["7", "-1", "99999999999", "Maud", "[FF0000]Maud", "ä€😀"];

    private readonly Dictionary<string, int> touched = [];
    private readonly Queue<string> deeds = [];

    /// <summary>The player is about to press this.</summary>
    public event Action<TouchBox>? Pressing;

    /// <summary>What was done last, for whoever wants to know how an error came about.</summary>
    public string Story => $"It did: {string.Join("\n        ", deeds)}";

    public void Move()
    {
        switch (luck.Next(24))
        {
            case 0:
                Note("tap anywhere");
                game.Tap(new Vector2(luck.Next(Screen.Width), luck.Next(Screen.Height)));
                break;
            case 1 or 2:
                DragSomething();
                break;
            case 3:
                var key = Keys[luck.Next(Keys.Length)];
                Note($"key {key}");
                game.Key(key);
                break;
            case 4:
                string text = Texts[luck.Next(Texts.Length)];
                Note($"type {text}");
                game.Type(text);
                break;
            case 5 when luck.Next(3) == 0:
                int minutes = luck.Next(1, 600);
                Note($"leave for {minutes} minutes");
                game.Time.Pass(60 * minutes);
                break;
            default:
                TapSomething();
                break;
        }

        // Now and then quicker than the screens change.
        if (luck.Next(5) > 0)
            game.Step(luck.Next(4) == 0 ? luck.Next(5) : 0.2f);
    }

    public void TapSomething()
    {
        if (Choose("tap") is { } target)
            Tap(target);
    }

    /// <summary>Taps one spot several times, as fast as told, whatever comes there meanwhile.</summary>
    /// <param name="wanted">Such things come first.</param>
    /// <param name="tapping">Hears of the spot before each tap.</param>
    public void TapOn(int times, int framesBetween, Func<TouchBox, bool>? wanted = null, Action<Vector2>? tapping = null)
    {
        string deed = $"tap {times} times, {framesBetween} frames apart,";
        if ((Choose(deed, wanted) ?? Choose(deed)) is not { } target)
            return;
        var point = target.ScreenBox.Center;
        for (int i = 0; i < times; i++)
        {
            tapping?.Invoke(point);
            game.Tap(point);
            for (int frame = 0; frame < framesBetween; frame++)
                game.Step();
        }
    }

    /// <summary>Says yes to a question, opens a gift, or else drags something, or touches what doesn't lead back.</summary>
    public void Agree()
    {
        if (World.FindComponent<ConfirmDialogView>() is { } question && game.CanTouch(question.buttonOk.Object))
        {
            Note($"agree to \"{question.desc.Text}\"");
            Press(question.buttonOk.Get<TouchBox>()!);
        }
        else if (game.Find("GiftChest") is { } gift && game.CanTouch(gift))
        {
            Note("open a gift");
            Press(gift.Get<TouchBox>()!);
        }
        else if (luck.Next(6) == 0)
        {
            DragSomething();
        }
        else if ((Choose("tap", box => !LeadsBack(box)) ?? Choose("tap")) is { } target)
        {
            Tap(target);
        }
    }

    public void Note(string deed)
    {
        deeds.Enqueue(deed);
        if (deeds.Count > Remembered)
            deeds.Dequeue();
    }

    private void DragSomething()
    {
        var by = new Vector2(luck.Next(-400, 400), luck.Next(-300, 300));
        if (Choose("drag") is not { } dragged)
            return;
        Pressing?.Invoke(dragged);
        game.Drag(dragged, by);
    }

    private static bool LeadsBack(TouchBox box) =>
        box.GetInParents<ToolBarTemplate>()?.data is { isEscapeResponse: true } || box.Get<EscapeResponseButton>() != null;

    private void Press(TouchBox target)
    {
        Pressing?.Invoke(target);
        game.Tap(target);
    }

    private void Tap(TouchBox target)
    {
        Press(target);
        if (luck.Next(6) > 0 || !target.IsAlive() || !game.CanTouch(target.Object))
            return;
        Note("tap it again");
        Press(target);
    }

    /// <summary>One of the things that can be touched; those that were touched least come first, so that it gets around.</summary>
    private TouchBox? Choose(string deed, Func<TouchBox, bool>? fits = null)
    {
        TouchBox[] boxes = [.. World.Root.GetAll<TouchBox>()];
        luck.Shuffle(boxes);
        var chosen = boxes.Where(box => fits?.Invoke(box) != false && game.CanTouch(box.Object)).Take(Choices)
            .MinBy(box => touched.GetValueOrDefault(box.Object.Path));
        if (chosen == null)
            return null;
        string path = chosen.Object.Path;
        touched[path] = touched.GetValueOrDefault(path) + 1;
        Note($"{deed} {path}");
        return chosen;
    }
}
