namespace Game.Cards;

/// <summary>Shows its content on a picture.</summary>
public interface IHasUITexture
{
    Picture? GetUITexture();
}
