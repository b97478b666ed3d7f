namespace Game.Cards.Faces;

/// <summary>Shows its content on a picture.</summary>
public interface IHasUITexture
{
    Picture? GetUITexture();
}
