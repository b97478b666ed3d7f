namespace Engine.Tweens;

/// <summary>What moves by itself for a while: a tween, a clip.</summary>
internal interface IMotion
{
    /// <summary>Whether <see cref="Motions"/> steps it; kept there.</summary>
    bool IsListed { get; set; }

    /// <summary>Goes on by some seconds; false when it needs no further step until it is added again.</summary>
    bool Step(float seconds);

    void Stop();
}
