namespace Game.Guild.Hall;

/// <summary>A slide with a text field: a tap begins to write, a longer drag slides the pages.</summary>
public sealed class PDragInput : Component
{
    public float dragDis = 30;

    /// <summary>Null where the player may not write.</summary>
    [SetByCode] public TextField? input;

    private bool isDraging;
    private Vector2 offsetV2;

    private void OnPress(bool pressed)
    {
        Object.SendUp("Z_OnPress", pressed);
        if (pressed)
            (offsetV2, isDraging) = (Vector2.Zero, false);
    }

    private void OnDrag(Vector2 step)
    {
        offsetV2 += step;
        isDraging |= offsetV2.Length() >= dragDis;
        if (isDraging)
            Object.SendUp("Z_OnDrag", step);
    }

    private void OnClick()
    {
        if (!isDraging)
            input?.Select();
    }
}
