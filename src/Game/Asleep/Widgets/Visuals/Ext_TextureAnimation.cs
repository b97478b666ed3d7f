using System.Collections;

namespace Game.Asleep.Widgets.Visuals;

/// <summary>Shows a list of textures in turn, once.</summary>
public sealed class Ext_TextureAnimation : Component
{
    /// <summary>Frames a second.</summary>
    public int freameCount = 30;

    public Picture? actor;
    public Texture[] textures = [];

    public void Play(bool forward = true)
    {
        if (actor.IsAlive() && textures.Length > 0 && Object.Shown)
            StartRoutine(ShowAll(actor));
    }

    private IEnumerator ShowAll(Picture picture)
    {
        foreach (var texture in textures)
        {
            picture.Texture = texture;
            yield return Wait.Seconds(1f / freameCount);
        }
    }
}
