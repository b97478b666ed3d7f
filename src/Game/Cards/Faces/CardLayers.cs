namespace Game.Cards.Faces;

/// <summary>The layers of a card's art. Moving the pointer tilts them as turning a phone would.</summary>
public class CardLayers : PerspectiveLayer
{
    protected override Vector3 Acceleration => new(Pointer.Position / new Vector2(Screen.Width, Screen.Height), 0);
}
