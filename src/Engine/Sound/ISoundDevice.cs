namespace Engine.Sound;

/// <summary>What carries the mixed sound to the player's ears.</summary>
public interface ISoundDevice
{
    /// <summary>Runs once each frame. A device that pulls from <see cref="Mixer.Fill"/> by itself moves no sound here.</summary>
    void Step(float seconds);
}
