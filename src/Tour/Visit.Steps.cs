using SkiaSharp;

namespace Tour;

/// <summary>What a player does. Each step waits a while for its target, as a player would, and lets the screen follow.</summary>
public partial class Visit
{
    private const float PatienceSeconds = 15;
    private const float BreathSeconds = 0.5f;
    private const int MostMenuDrags = 8;

    /// <summary>Touches a thing by its name or path, or by its text: "@common.ok" is that text in the language of the visit.</summary>
    public Visit Tap(string target) => Do(() => Game.Tap(InLanguage(target)));

    /// <summary>Touches the first component of a class that fits and can be touched.</summary>
    public Visit Tap<T>(Func<T, bool>? fits = null) where T : Component => Do(() => Game.Tap(Touchable(fits)));

    /// <summary>Touches what the function finds: <c>Tap(() => visit.Find&lt;MailView&gt;().claimButton)</c>.</summary>
    public Visit Tap(Func<Component> target) => Do(() => Game.Tap(target()));

    public Visit Tap(Func<ViewObject> target) => Do(() => Game.Tap(target()));

    /// <summary>Touches the button of the side bar with this tag, after scrolling to it.</summary>
    public Visit Menu(string tag) => Do(() =>
    {
        Game.Step(BreathSeconds);
        var bar = Find<ToolBarPanelView>();
        var tool = bar.FindToolBarItemByTag(tag)
            ?? throw new InvalidOperationException(
                $"The side bar has no \"{tag}\", only: {string.Join(", ", bar.Tools.Select(each => each.data?.tag))}");
        var middle = bar.dragCollider.Get<TouchBox>()!.ScreenBox.Center;
        for (int i = 0; i < MostMenuDrags && tool.Object.Shown && !Game.CanTouch(tool.button.Object); i++)
        {
            Game.Drag(middle, new Vector2(0, tool.button.Get<TouchBox>()!.ScreenBox.Center.Y < middle.Y ? bar.spacing : -bar.spacing));
            Game.Step(BreathSeconds);
        }

        Game.Tap(tool.button);
    });

    public Visit Drag(string target, Vector2 by) => Do(() => Game.Drag(InLanguage(target), by));

    /// <summary>Types into a text field.</summary>
    public Visit Type(string field, string text)
    {
        Tap(field).Game.Type(text);
        return this;
    }

    /// <summary>Presses the back key.</summary>
    public Visit Back() => Do(() => Game.Key(Key.Escape));

    /// <summary>Sends a notification: the way to a screen that nothing in the game opens.</summary>
    public Visit Send(string notification, object? body = null)
    {
        WaitForTouch();
        ApplicationFacade.Instance.SendNotification(notification, body);
        return Wait(BreathSeconds);
    }

    public Visit Wait(float seconds)
    {
        Game.Step(seconds);
        return this;
    }

    /// <summary>Waits until the player can read a text, given as for <see cref="Tap(string)"/>.</summary>
    public Visit WaitFor(string text, float seconds = PatienceSeconds)
    {
        Game.WaitFor(InLanguage(text), seconds);
        return this;
    }

    public Visit WaitFor(Func<bool> condition, float seconds = PatienceSeconds)
    {
        Game.WaitFor(condition, seconds);
        return this;
    }

    /// <summary>Waits until a view of this class is shown. A stop ends with it, to be sure that it has arrived.</summary>
    public Visit See<T>(float seconds = PatienceSeconds) where T : Component => WaitFor(() => World.Root.GetAll<T>().Count > 0, seconds);

    /// <summary>Taps a gift's chest, which opens.</summary>
    public Visit OpenGift() => WaitFor("@gift.tap.open").Tap("GiftChest");

    /// <summary>The shown component of this class.</summary>
    public T Find<T>() where T : Component
    {
        Game.Step();
        return World.Root.GetAll<T>().FirstOrDefault() ?? throw new InvalidOperationException($"The screen shows no {typeof(T).Name}");
    }

    /// <summary>Lets time pass and, where pictures are taken, writes its frames on one sheet beside the stop's picture.</summary>
    public Visit Film(float seconds, int frames = 12)
    {
        if (options.Picture == null)
            return Wait(seconds);
        using var sheet = new ContactSheet(columns: 3, cellWidth: 640);
        foreach ((int i, var picture) in Game.Film(seconds, frames).Index())
            sheet.Add(FormattableString.Invariant($"{seconds * i / frames:0.00} s"), picture);

        sheet.Write(Path.ChangeExtension(options.Picture, ".film.png"));
        return this;
    }

    private static string InLanguage(string target) => target.StartsWith('@') ? DataStr.getString(target[1..]) : target;

    private T Touchable<T>(Func<T, bool>? fits) where T : Component =>
        World.Root.GetAll<T>().Find(each => fits?.Invoke(each) != false && Game.CanTouch(each.Object))
        ?? throw new InvalidOperationException($"No fitting {typeof(T).Name} can be touched. The screen shows: {string.Join(" | ", Game.Texts)}");

    /// <summary>Tries a step until its target is there.</summary>
    private Visit Do(Action step)
    {
        for (float left = PatienceSeconds; ; left -= BreathSeconds)
        {
            WaitForTouch();
            try
            {
                step();
                return Wait(BreathSeconds);
            }
            catch (InvalidOperationException) when (left > 0)
            {
                Wait(BreathSeconds);
            }
        }
    }
}
