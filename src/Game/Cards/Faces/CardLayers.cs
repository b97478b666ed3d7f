namespace Game.Cards.Faces;

/// <summary>The layers of a card's art. They follow the pointer as they would a phone that is turned, whichever way it is held.</summary>
public sealed class CardLayers : PerspectiveLayer
{
    protected override Vector3 Acceleration
    {
        get
        {
            var place = Pointer.Position / new Vector2(Screen.Width, Screen.Height);
            return InvertAcc ? new Vector3(-place.Y, place.X, 0) : new Vector3(place.X, -place.Y, 0);
        }
    }
}
