namespace Game.Asleep.Widgets.Visuals;

/// <summary>Burns the object's picture away and lets it come back, without end.</summary>
public sealed class Dissolve : Component
{
    private const string Amount = "_Amount";

    /// <summary>Seconds for each way.</summary>
    public float DurationTime = 1f;

    public Ease Type = Ease.Linear;

    public void UpdateValue(float value) => Get<Picture>()?.Material?.SetFloat(Amount, value);

    protected override void FirstShown()
    {
        if (Get<Picture>() is not { } picture || Material.Find("DissolveEffect/Dissolve") is not { } material)
            return;
        material.MainTexture = picture.Texture ?? (picture.Path == null ? null : Resources.Texture(picture.Path));
        picture.Material = material;
        TweenHelper.To(() => 0, UpdateValue, 1, DurationTime).Ease(Type).Loops(pingPong: true);
    }
}
