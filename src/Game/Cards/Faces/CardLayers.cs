namespace Game.Cards.Faces;

/// <summary>The layers of a card's art. They follow the pointer as they would a phone that is turned, whichever way it is held.</summary>
public sealed class CardLayers : PerspectiveLayer
{
    private Vector2 place;

    protected override Vector3 Acceleration
    {
        get
        {
            // A pointer that leaves the window is far away at once, and the art would jump after it.
            if (Screen.Contains(Pointer.Position))
                place = Pointer.Position / new Vector2(Screen.Width, Screen.Height);
            return InvertAcc ? new Vector3(-place.Y, place.X, 0) : new Vector3(place.X, -place.Y, 0);
        }
    }
}
