namespace Engine.Tweens;

/// <summary>How a way is covered: "In" starts slowly, "Out" ends slowly.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}

public static class Easing
{
    /// <summary>The part of the way at a part of the time. All begin at 0 and end at 1, exactly.</summary>
    public static float At(this Ease ease, float time)
    {
        if (ease == Ease.Linear || time is <= 0 or >= 1)
            return time;
        // "Out" and "InOut" are "In" turned round and put together.
        int form = ((int)ease - 1) % 3;
        var way = ease - form;
        return form switch
        {
            0 => In(way, time),
            1 => 1 - In(way, 1 - time),
            _ => time < 0.5f ? In(way, time * 2) / 2 : 1 - In(way, 2 - time * 2) / 2,
        };
    }

    private static float In(Ease way, float t) => way switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InBack => t * t * (2.70158f * t - 1.70158f),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    private static float Bounce(float t)
    {
        const float steepness = 7.5625f;
        const float width = 2.75f;
        // Each bounce is a parabola: its middle and its height.
        (float middle, float height) = (t * width) switch
        {
            < 1f => (0f, 0f),
            < 2f => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        t -= middle / width;
        return steepness * t * t + height;
    }
}
