namespace Engine.Input;

// A card on its way to a slot: the slots hear of it, however the screen moves the card along.
public static partial class Pointer
{
    private const string CarryMessage = "OnCarry";

    private static ViewObject? carried;
    private static ViewObject? below;

    /// <summary>
    /// What the pressed pointer takes along, such as the copy of a card. The front-most object below it that has the
    /// method hears OnCarry(ViewObject) with it, and OnCarry with none when it has left. It ends when the thing is hidden
    /// or destroyed; the place below hears of that in the next frame, so that a drop still finds what was marked.
    /// </summary>
    public static ViewObject? Carried
    {
        get => carried.IsAlive() ? carried : null;
        set
        {
            carried = value;
            if (value == null)
                return;
            Pass(null);
            Carry();
        }
    }

    private static void Carry()
    {
        if (!carried.IsAlive() || !carried.Shown)
        {
            carried = null;
            Pass(null);
        }
        else if (IsDown)
        {
            Pass(HitTesting.Find(Position, carried, CarryMessage)?.Object);
        }
    }

    private static void Pass(ViewObject? place)
    {
        if (below == place)
            return;
        var before = below;
        below = place;
        before?.Send(CarryMessage);
        if (below == place)
            place?.Send(CarryMessage, carried);
    }
}
