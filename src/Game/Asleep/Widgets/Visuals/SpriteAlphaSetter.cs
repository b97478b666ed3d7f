namespace Game.Asleep.Widgets.Visuals;

/// <summary>An alpha for clips to drive, for several sprites.</summary>
public sealed class SpriteAlphaSetter : Component
{
    public float Alpha = 1f;
    public List<Sprite> BaseSpriteList = [];

    protected override void Frame()
    {
        foreach (var sprite in BaseSpriteList)
        {
            // They change together: one that is there already tells that nothing moved.
            if (sprite.Alpha == Alpha)
                return;
            sprite.Alpha = Alpha;
        }
    }
}
